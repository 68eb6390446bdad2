// What other models build on, by name. Code inside the app takes the model's own file.
export { BaseModel } from './BaseModel';
export { BaseProductModel } from './BaseProductModel';
