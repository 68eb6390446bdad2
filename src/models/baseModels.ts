export { BaseModel } from './BaseModel';
export { BaseProductModel } from './BaseProductModel';
