/** Node 20 has no navigator; Pixi reads it while it loads. */
(globalThis as { navigator?: unknown }).navigator ??= { userAgent: 'node' };
