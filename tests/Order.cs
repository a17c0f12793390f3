using Larkmoor.Tests;
using Xunit.Sdk;
using Xunit.v3;

[assembly: TestClassOrderer(typeof(Order))]
[assembly: TestMethodOrderer(typeof(Order))]

namespace Larkmoor.Tests;

/// <summary>
/// Shuffles the tests, but alike on every machine: the runner's own order changes with the folder. TEST_ORDER=2 ./test takes
/// another one, which shows tests that lean on what earlier ones left behind.
/// </summary>
public sealed class Order : ITestClassOrderer, ITestMethodOrderer
{
    static readonly string salt = Environment.GetEnvironmentVariable("TEST_ORDER") ?? "";

    public IReadOnlyCollection<T> OrderTestClasses<T>(IReadOnlyCollection<T> testClasses) where T : ITestClass? =>
        [.. testClasses.OrderBy(test => GetPlace(test?.TestClassName))];

    public IReadOnlyCollection<T> OrderTestMethods<T>(IReadOnlyCollection<T> testMethods) where T : ITestMethod? =>
        [.. testMethods.OrderBy(test => GetPlace(test?.MethodName))];

    static string GetPlace(string? name) =>
        Convert.ToHexString(System.Security.Cryptography.MD5.HashData(System.Text.Encoding.UTF8.GetBytes(salt + name)));
}
