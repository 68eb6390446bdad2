export { useAppSelector as useTypedSelector } from '@/core/state';
