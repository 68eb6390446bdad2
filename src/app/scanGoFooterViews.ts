// What the older footer of these visits switches between. For looking a name up; code inside the app takes the file itself.
export { Camera } from '@/features/scan/footerMenu/Camera';
export { Cart } from '@/features/scan/footerMenu/Cart';
export { CartFinish } from '@/features/scan/footerMenu/CartFinish';
export { CartFloatingModal } from '@/features/scan/footerMenu/CartFloatingModal';
export { CoffeeMenu } from '@/features/scan/scanMenuCoffee/components/CoffeeMenu';
export { Empty } from '@/features/scan/footerMenu/Empty';
export { Products } from '@/features/scan/footerMenu/Products';
export { Start } from '@/features/scan/footerMenu/Start';
