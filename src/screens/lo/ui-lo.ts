import { drawingPanel, screen } from '../kit/panel';
import { viewHost } from '../kit/view-host';
import { VIEWS } from '../kit/views';
import { lubOilDrawing } from './lo-drawing';
import { sternDrawing } from './stern-drawing';

export const buildLoScreen = screen(
  viewHost(VIEWS.lo, 'Main lubricating oil service system (DA700M001-11 · MAIN LO SERVICE)', lubOilDrawing),
  drawingPanel(
    'Stern tube LO (DA700M001-13 · 200 L gravity head tank + aft seal · fwd-seal forced lube)',
    sternDrawing,
  ),
);
