namespace java.native;

/// <summary>A class of the platform's Java runtime. Its opener keeps it for the life of the process.</summary>
public abstract class JavaClassRef
{
    /// <summary>Opens a class by its full name. Null where the machine has no Java runtime, as on every desktop.</summary>
    public static Func<string, JavaClassRef> Opener;

    public static JavaClassRef Open(string name) =>
        Opener?.Invoke(name) ?? throw new InvalidOperationException("There is no Java runtime here to look up " + name + ".");

    /// <summary>A new object of this class.</summary>
    public abstract JavaObjectRef New(params object[] args);

    /// <summary>Boxed arguments in the order of the method's parameters. Null for a method without a result.</summary>
    public abstract object CallStatic(string methodName, object[] args);
    public abstract object GetStatic(string fieldName);
    public abstract void SetStatic(string fieldName, object value);
}

/// <summary>An object of the Java runtime. Who receives one releases it, also when a later step fails.</summary>
public abstract class JavaObjectRef : IDisposable
{
    public abstract object Call(string methodName, object[] args);
    public abstract object Get(string fieldName);
    public abstract void Dispose();
}
