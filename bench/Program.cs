using Larkmoor.Bench;

// Each class measures one hot path against the least work it could possibly be, in the same run: the ratios hold on any
// machine. Run it in the release build.
DrawBench.Run();
