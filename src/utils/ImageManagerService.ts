import settings from '#settings';

/** Addresses of product and banner pictures, in the sizes that the image server offers. */
export class ImageManagerService {
  /** Widths in pixels. */
  static readonly size = { XSMALL: '50', SMALL: '80', MEDIUM: '200', BIG: '1200' } as const;

  static resize(path = '', width: string = ImageManagerService.size.BIG) {
    return `${settings.URL_IMAGE}${path}?im=Resize,width=${width}`;
  }

  /** Phones refuse unencrypted pictures. The app's own image server is exempt: the local one has no encryption. */
  static secure(uri: string) {
    return uri.startsWith(settings.URL_IMAGE) ? uri : uri.replace('http://', 'https://');
  }

  /** Returns the address of the picture in its original size. */
  static resolvePath(path = '') {
    return settings.URL_IMAGE + path;
  }
}
