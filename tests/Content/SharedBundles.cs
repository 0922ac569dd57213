using System.Runtime.CompilerServices;
using Vantoria.Content.Preview;

namespace Vantoria.Content.Tests;

static class SharedBundles
{
    /// <summary>Shipped bundles are looked up once, by the first test that needs them; that may be one without a battle.</summary>
    [ModuleInitializer]
    internal static void PutBesideTests()
    {
        var packed = Path.Combine(ContentBuild.FindFolder(), "..", "out");
        if (Directory.Exists(Path.Combine(packed, "program")))
            BattleGround.PutBesideProgram(packed);
    }

    /// <summary>The world as players get it.</summary>
    public static string Packed()
    {
        var packed = Path.Combine(ContentBuild.FindFolder(), "..", "out");
        Assert.True(Directory.Exists(Path.Combine(packed, "program")), "Nothing is packed: ./test does it.");
        return packed;
    }
}
