/*
 * Runs the reader where no camera is available and checks that typing the code remains possible.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { configureTheme } from '@/theme/configureTheme';

import { ZOVBarCodeReader } from './ZOVBarCodeReader';

beforeAll(configureTheme);
// It loads while the camera opens.
vi.mock('@/platform/camera/codeDetector');

test('without a camera the code can still be typed', async () => {
  const onTypeBarCode = vi.fn();
  render(<ZOVBarCodeReader text="Aponte" onRead={() => {}} onClose={() => {}} onTypeBarCode={onTypeBarCode} />);
  // The problem is reported asynchronously. Only after its title has appeared is the link certain
  // to come from the camera's alternative, not from the mask.
  await screen.findByText('Câmera indisponível');
  fireEvent.click(screen.getByRole('button', { name: 'Digitar código de barras' }));
  expect(onTypeBarCode).toHaveBeenCalledOnce();
});
