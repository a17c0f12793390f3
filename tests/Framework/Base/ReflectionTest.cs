/*
 * Checks access to static members by name and the resetting of an object's fields. Names carry the
 * assembly in brackets, then the type. FieldInitializer remembers an object's values at the first
 * Execute and puts them back at later ones.
 */
namespace Larkmoor.Tests.Framework.Base;

public class ReflectionTest
{
    public static class Outer
    {
        public static class Inner
        {
            public static int Number = 5;
            public static int Property { get; set; } = 1;
            public static int Double(int value) => value * 2;
        }
    }

    /// <summary>
    /// A dot also leads to nested types, where the runtime's own names use a plus sign.
    /// </summary>
    const string Name = "[Larkmoor.Tests] Larkmoor.Tests.Framework.Base.ReflectionTest.Outer.Inner";

    [Fact]
    public void Members_are_found_by_name()
    {
        Assert.Equal(typeof(Outer.Inner), ReflectionUtil.GetType(Name));
        Assert.Equal(8, ReflectionUtil.Invoke<int>(Name, "Double(int)", [4]));
        ReflectionUtil.SetValue(Name, "Property", 7);
        Assert.Equal(7, ReflectionUtil.GetValue<int>(Name, "Property"));
        Assert.Equal("クラスが見つかりません:a.B", Assert.Throws<Exception>(() => ReflectionUtil.GetType("[Larkmoor.Tests]a.B")).Message);
        // Without brackets the part before the dot is taken as the assembly.
        Assert.Equal("DLLが見つかりません:nobody", Assert.Throws<Exception>(() => ReflectionUtil.GetType("nobody.Here")).Message);
    }

    class State
    {
        public int number = 5;
        public int[] numbers = [1, 2];
        public ResourceManager resources;
        public DayOfWeek day = DayOfWeek.Friday;
    }

    [Fact]
    public void Changed_fields_are_put_back()
    {
        var state = new State();
        FieldInitializer.Execute(state);
        // The second round shows that the remembered array is not the one handed back, or the 7
        // written into it would have spoiled it.
        for (var round = 0; round < 2; round++)
        {
            (state.number, state.numbers[1], state.resources, state.day) = (9, 7, new ResourceManager(), DayOfWeek.Monday);
            FieldInitializer.Execute(state);
            Assert.Equal((5, 2, null), (state.number, state.numbers[1], state.resources));
            // Enumerations are not among the types that it knows.
            Assert.Equal(DayOfWeek.Monday, state.day);
        }
    }
}
