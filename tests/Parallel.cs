// Most of the framework's state exists once per process, so tests run one after the other. A test that starts the game
// in a process of its own may run beside them: give its class [Collection("own name")].
[assembly: CollectionBehavior(CollectionBehavior.CollectionPerAssembly)]
