import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { StorageService } from '@/core/storage/StorageService';

/** Returns a photo in base64, read each time the screen gets the focus; empty when there is none. */
export function usePhoto(key: string) {
  const isFocused = useIsFocused();
  const [photo, setPhoto] = useState('');
  useEffect(() => {
    if (!isFocused) return undefined;
    let isGone = false;
    StorageService.getString(key).then(
      (found) => isGone || setPhoto(found ?? ''),
      () => isGone || setPhoto(''),
    );
    return () => {
      isGone = true;
    };
  }, [key, isFocused]);
  return photo;
}
