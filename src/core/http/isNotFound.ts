import { ZOVApiErrorsEnum } from '../enums/ZOVApiErrorsEnum';
import { HttpError } from './HttpClient';

/** The back-end has answered that there is no such thing. */
export const isNotFound = (error: unknown) =>
  error instanceof HttpError && error.response?.status === ZOVApiErrorsEnum.NOT_FOUND;
