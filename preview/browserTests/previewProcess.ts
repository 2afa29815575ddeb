import { startPreview } from '../server';

// Ends with the run that started it, even where that was killed.
process.on('disconnect', () => process.exit());

startPreview({ port: 0, watch: false }).then(address => process.send?.(address));
