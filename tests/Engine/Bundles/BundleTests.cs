/*
 * Packs small bundles in memory and checks what comes back: references, shared assets, unloading,
 * damage and the download cache. Pack makes the healthy sample, a hen and an egg that point to
 * each other plus a note, and Damaged spoils it in a named way. Nest is the component that carries
 * these references. The tests run inside a HeadlessRun, whose error list shows what loading
 * complained about, and those that change shared folders clean up after themselves.
 */
using System.IO.Compression;
using System.Runtime.CompilerServices;
using System.Text;

namespace Vantoria.Engine.Tests;

public class BundleTests
{
    /// <summary>
    /// Names this assembly as one with game components, since Nest is declared here.
    /// </summary>
    static readonly HostOptions options = new() { GameAssemblies = [typeof(BundleTests).Assembly] };

    [Fact]
    public void A_bundle_gives_back_what_was_packed_with_all_that_it_refers_to()
    {
        using var run = new HeadlessRun(options);
        var data = Pack();
        // Packing the same content twice must give the same bytes.
        Assert.Equal(data, Pack());

        var bundle = Bundle.Open(data);
        // Only the hen was added by hand. The egg came along because the hen refers to it, and the
        // note through Provide.
        Assert.Equal(["P_Egg", "P_Hen", "note"], bundle.Names);
        var load = bundle.LoadLater("P_Hen");
        Assert.False(load.Done);
        run.Frames(1);

        var hen = (Template)load.Asset!;
        var egg = bundle.Load<Template>("P_Egg")!;
        // The two templates refer to each other, so loading has to close the circle with the same
        // objects instead of making new ones.
        Assert.Same(egg, hen.Get<Nest>()!.Next);
        Assert.Same(hen, egg.Get<Nest>()!.Next);
        Assert.Equal("Cluck", hen.Get<Nest>()!.Note!.Text);
        // A name of another type and an unknown name both give null, and neither may log an error,
        // as the last check shows.
        Assert.Null(bundle.Load<Template>("note"));
        Assert.Null(bundle.Load<Template>("P_Cock"));

        // Equal assets of two bundles are one, as long as one of the bundles needs it.
        var second = Bundle.Open(data);
        Assert.Same(hen.Get<Nest>()!.Note, second.Load<TextAsset>("note"));
        second.Unload(withAssets: true);
        Assert.Equal("Cluck", bundle.Load<TextAsset>("note")!.Text);
        bundle.Unload(withAssets: true);
        // The reference itself is still set; the comparison of engine objects treats an unloaded
        // one as null. Assert.Null would look at the bare reference.
        Assert.True(hen == null);
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void An_atlas_that_is_still_being_packed_stands_empty_until_it_comes()
    {
        using var run = new HeadlessRun(options);
        // The folder of built-in bundles is shared state, so it is kept here and put back in the
        // finally block, even when a check fails.
        var (folder, before) = (Directory.CreateTempSubdirectory(), BuiltIn.Folder);
        try
        {
            var atlas = new Atlas { Name = "late", SpriteList = [new() { Name = "sun" }], Texture = Texture.FromBytes(new Picture(2, 2).ToPng())! };
            atlas.Texture.Name = "late";
            Ship("First", writer =>
            {
                // Saying yes here leaves the atlas out of the first bundle, which then holds only
                // a reference to it.
                writer.Provide = asset => asset == atlas;
                writer.Add(Author.Template("Screen", o => o.With<Sprite>(sprite => (sprite.Atlas, sprite.SpriteName) = (atlas, "sun"))));
            });
            (BuiltIn.Folder, BuiltIn.IsIncomplete) = (folder.FullName, true);
            var sprite = BuiltIn.Load<Template>("Screen")!.Get<Sprite>()!;
            // While the set is marked incomplete, a missing atlas gives empty values and no error.
            Assert.Null(sprite.Record);
            Assert.Null(sprite.Texture);

            Ship("Second", writer => writer.Add(atlas));
            // The sprite loaded earlier gets its atlas now; it is not loaded again.
            BuiltIn.Complete();
            Assert.Equal("sun", sprite.Record!.Name);
            Assert.Equal(2, sprite.Texture!.Width);
            // Widgets of one atlas are drawn together.
            Assert.Same(sprite.Atlas, BuiltIn.Load<Atlas>("late"));
            Assert.Empty(run.Errors);
        }
        finally
        {
            (BuiltIn.Folder, BuiltIn.IsIncomplete) = (before, false);
            folder.Delete(recursive: true);
        }

        void Ship(string name, Action<BundleWriter> add)
        {
            var writer = new BundleWriter(name);
            add(writer);
            File.WriteAllBytes(Path.Combine(folder.FullName, name + ".bundle"), writer.ToBytes());
        }
    }

    [Fact]
    public void Unloading_forgets_what_nobody_uses()
    {
        using var run = new HeadlessRun(options);
        var bundle = Bundle.Open(Pack());
        var egg = bundle.Load<Template>("P_Egg");
        var writer = new BundleWriter("P_Other");
        writer.Add("other", "text", "Moo"u8.ToArray());
        var others = Bundle.Open(Write(writer));
        // Ids tell whether an asset survived: the same id means the same object, a new one means
        // that it was loaded again.
        int used = IdOf(bundle, "note"), unused = IdOf(others, "other");
        var dropped = Drop();

        var work = Assets.UnloadUnused();
        run.Frames(1);
        Assert.True(work.Done);
        Assert.Equal(used, IdOf(bundle, "note"));       // by the hen to which the egg leads
        Assert.NotEqual(unused, IdOf(others, "other"));
        Assert.False(dropped.TryGetTarget(out _));
        // Keeps the egg reachable up to this point. Without it the runtime could treat the
        // variable as dead after its last use, and the note might go too.
        GC.KeepAlive(egg);

        // Kept out of line so that no reference to the bundle lingers in the caller, which would
        // keep the weak reference alive.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference<Bundle> Drop() => new(Bundle.Open(Pack()));

        [MethodImpl(MethodImplOptions.NoInlining)]
        static int IdOf(Bundle bundle, string name) => bundle.Load<TextAsset>(name)!.Id;
    }

    [Theory]
    [InlineData("cut off", "is no sound bundle")]
    [InlineData("flipped bit", "note.txt")]
    [InlineData("too large", "note.txt claims")]
    [InlineData("missing file", "note.txt is missing")]
    [InlineData("unknown component", "Template P_Hen Cock: there is no such component")]
    [InlineData("unknown field", "Template P_Hen Nest.Straw: there is no such field")]
    [InlineData("wrong value", "Template P_Hen Nest.Eggs: ")]
    [InlineData("wrong place", "Template P_Hen Nest.Next: ")]
    [InlineData("no template", "P_Hen.json: This is no template")]
    [InlineData("missing asset", "Template P_Hen Nest.Note: there is no TextAsset egg")]
    public void Damage_costs_one_line_that_names_the_place(string damage, string line)
    {
        using var run = new HeadlessRun(options);
        try
        {
            var bundle = Bundle.Open(Damaged(damage));
            // The second round must not repeat the complaint: one fault, one line. Faults found
            // while opening arrive as an exception instead and are checked in the catch block.
            for (var i = 0; i < 2; i++)
                if (bundle.Load<Template>("P_Hen") is { } hen)
                    Objects.Instantiate(hen);
            Assert.Contains(line, Assert.Single(run.Errors));
        }
        catch (InvalidDataException e)
        {
            Assert.Contains(line, e.Message);
        }
    }

    [Fact]
    public void What_the_own_server_gave_is_kept_when_it_moves_to_another_port()
    {
        using var run = new HeadlessRun(options);
        App.Server = ("http://127.0.0.1:8620/", "http://127.0.0.1:5000/");
        // Stored under the second address of the pair, that of the own server. When only its port
        // changes from 5000 to 6000 the entry is still found, even with a query behind the path;
        // under another host it is not.
        BundleCache.Add("http://127.0.0.1:5000/patch/P_Hen.csv", 7, Pack());

        App.Server = ("http://127.0.0.1:8620/", "http://127.0.0.1:6000/");
        Assert.True(BundleCache.Has("http://127.0.0.1:6000/patch/P_Hen.csv?1", 7));

        App.Server = ("http://127.0.0.1:8620/", "http://192.168.0.5:8620/");
        Assert.False(BundleCache.Has("http://192.168.0.5:8620/patch/P_Hen.csv", 7));
    }

    [Fact]
    public void A_download_that_ends_after_the_run_is_not_stored_any_more()
    {
        var home = Directory.CreateTempSubdirectory("vantoria-late-");
        using (new HeadlessRun(new HostOptions { GameAssemblies = options.GameAssemblies, DataFolder = home.FullName }))
            BundleCache.Add("http://127.0.0.1:5000/patch/P_Hen.csv", 7, Pack());
        home.Delete(recursive: true);

        // The run with this data folder is over, so the bundle is still handed out for use, but
        // storing it would bring the deleted folder back.
        Assert.NotNull(BundleCache.Add("http://127.0.0.1:5000/patch/P_Hen.csv", 8, Pack()).Load<Template>("P_Hen"));
        // DirectoryInfo remembers its state, so Exists needs a refresh to tell the present one.
        home.Refresh();
        Assert.False(home.Exists);
    }

    static byte[] Pack()
    {
        var hen = Author.Template("P_Hen", o => o.With<Nest>(n => n.Eggs = 3));
        var egg = Author.Template("P_Egg", o => o.With<Nest>(n => n.Next = hen));
        // Packed elsewhere, so an empty one stands for it.
        hen.Get<Nest>()!.Note = new TextAsset { Name = "note" };
        // Set afterwards because the egg needs the hen first; this closes the circle.
        hen.Get<Nest>()!.Next = egg;
        var writer = new BundleWriter("P_Hen");
        writer.Provide = asset =>
        {
            if (asset is TextAsset)
                writer.Add("note", "text", "Cluck"u8.ToArray());
            return asset is TextAsset;
        };
        writer.Add(hen);
        return Write(writer);
    }

    static byte[] Damaged(string how)
    {
        // Some kinds of damage change the finished bytes, others pack a handwritten template with
        // one wrong component or field.
        var data = Pack();
        const string nest = """{"k":"Nest","f":{FIELD}}""", template = """{"format":1,"name":"P_Hen","objects":[{"n":"P_Hen","c":[COMPONENT]}]}""";
        switch (how)
        {
            case "cut off":
                return data[..^40];
            case "flipped bit":
                // The text must lie uncompressed in the archive for this search to find it. One
                // changed bit then no longer fits the checksum of the entry.
                data[data.AsSpan().IndexOf("Cluck"u8)] ^= 1;
                return data;
            case "too large":
                // The length that the archive's directory claims stands 22 bytes before the file's name.
                BitConverter.TryWriteBytes(data.AsSpan(data.AsSpan().LastIndexOf("note.txt"u8) - 22), int.MaxValue);
                return data;
            case "missing file":
                return WithoutNote(data);
            case "unknown component":
                return PackText(template.Replace("COMPONENT", """{"k":"Cock","f":{}}"""));
            case "no template":
                return PackText("{}");
        }
        // Each text is one field of Nest with a wrong name, value or target. The default serves
        // the missing asset: a note called egg, which this bundle does not hold.
        var field = how switch
        {
            "unknown field" => "\"Straw\":1",
            "wrong value" => "\"Eggs\":\"three\"",
            "wrong place" => "\"Next\":{\"o\":7}",
            _ => "\"Note\":{\"a\":\"egg\"}",
        };
        return PackText(template.Replace("COMPONENT", nest.Replace("FIELD", field)));
    }

    static byte[] PackText(string template)
    {
        var writer = new BundleWriter("P_Hen");
        writer.Add("P_Hen", "template", Encoding.UTF8.GetBytes(template));
        return Write(writer);
    }

    static byte[] WithoutNote(byte[] data)
    {
        using var stream = new MemoryStream();
        stream.Write(data);
        // The archive writes its changes when it is disposed, so the block must end before the
        // bytes are taken, and the stream has to stay open beyond it.
        using (var archive = new ZipArchive(stream, ZipArchiveMode.Update, leaveOpen: true))
            archive.GetEntry("note.txt")!.Delete();
        return stream.ToArray();
    }

    static byte[] Write(BundleWriter writer)
    {
        return writer.ToBytes();
    }

    /// <summary>
    /// Its fields cover a plain number, a reference to a template and one to an asset. The
    /// handwritten templates address them by name, so renaming one breaks those cases.
    /// </summary>
    public sealed class Nest : Component
    {
        public int Eggs;
        public Template? Next;
        public TextAsset? Note;
    }
}
