export async function share(message: string) {
  // Only some browsers have a share sheet.
  if (typeof navigator.share !== 'function') return false;
  try {
    await navigator.share({ text: message });
    return true;
  } catch (error) {
    // The customer closed the share sheet.
    return (error as Error).name === 'AbortError';
  }
}
