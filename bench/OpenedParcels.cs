/*
 * Measures window frames while eleven parcels fall and open. Prepare makes the managers and a
 * small item table, packs the screen's assets into a bundle in memory, reads them back and drops
 * the first set. Round steps one frame of the running show; TidyUp replaces the parcels once the
 * show is over, so the rounds go through it again and again. Drop needs the card template and the
 * stage, and both it and TidyUp work on the list of cards and the time of the last drop.
 */
using Vantoria.Content;
using Vantoria.Content.Art;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Preview;
using Vantoria.Content.Screens;
using Vantoria.Content.Shipped;

namespace Vantoria.Bench;

/// <summary>Ten parcels of a pull and one more, from their fall to the open cloth, before the wall of the loft.</summary>
sealed class OpenedParcels() : WindowBenchmark("Draws: eleven bundles open", mark: 16)
{
    const int Count = 11;

    /// <summary>Seconds of the whole show, and how much faster it is here: each measurement sees all of it.</summary>
    const float Length = 6.5f, Haste = 6;

    readonly Matrix4x4[] plain = new Matrix4x4[50_000];
    readonly List<QorSlotItem> cards = [];
    Template card = null!;
    SceneObject stage = null!;
    float began;

    public override long GarbageMark => 1024;

    public override void Prepare()
    {
        BattleGround.PutBesideProgram(PackedWorld.Folder);
        base.Prepare();
        ItemList.Make<QorCryptPlayerPrefs>();
        ItemList.Make<QorOptionSettings>();
        ItemList.Make<QorDataTableManager>(tables => tables.noAwakeLoading = true).LoadTextTable("itemdatas", "id",
            new TextAsset("""[{"id":1001,"icon":1,"category":300,"rank":1},{"id":1002,"icon":1,"category":300,"rank":4}]"""u8.ToArray()));
        ItemList.Make<QorUserStatusManager>().SelectSlot = 0;
        ItemList.Make<QorDynamicStatusManager>();
        ItemList.Make<QorSceneManager>(scenes => scenes.Enabled = false);
        ItemList.Make<QorGenericFunction>();

        // The type pattern binds tighter than &&, so the test of the name holds for atlases and
        // textures alike.
        var writer = new BundleWriter("parcels") { Provide = asset => asset is Atlas or Texture && BuiltInStep.Beside.Contains(asset.Name) };
        UiAssets.AddTo(writer, ContentBuild.FindFolder());
        LoftShapes.AddTo(writer);
        writer.Add(PullScreen.Parcel);
        writer.Add(Author.Template("Wall", wall => wall.Sheet("room", "Paper/Layer").At(0, 0, 7).Scaled(34, 34)));
        var bundle = Bundle.Open(writer.ToBytes());
        card = bundle.Load<Template>(PullScreen.Parcel.Name)!;

        stage = new SceneObject("Loft");
        stage.Child("Eye").At(0, 0, -17.6f).With<Camera>(eye => (eye.FieldOfView, eye.Far, eye.Clear) = (30, 100, ClearMode.Color));
        Objects.Instantiate(bundle.Load<Template>("Wall")!, stage.Transform);
        Drop();
        Time.Scale = Haste;
        Host.StepFrame();
        App.TargetFrameRate = 100_000;
    }

    public override void Round() => Host.StepFrame();

    public override void PlainRound()
    {
        var turn = Matrix4x4.CreateRotationY(1);
        foreach (ref var place in plain.AsSpan())
            place = turn * turn;
    }

    public override void TidyUp()
    {
        // The same parcels play on over many rounds until Length has passed since the last drop.
        if (Time.Now - began < Length)
            return;
        // Destroyed before Drop, which clears the list and with it the only way to reach them
        // here.
        foreach (var card in cards)
            Objects.DestroyNow(card.Object);
        Drop();
        // The first frame of the new parcels is stepped here and so stays out of Round.
        Host.StepFrame();
    }

    public override void End()
    {
        // The scale is set statically and other benchmarks may follow in this process, so the
        // haste is taken back.
        Time.Scale = 1;
        base.End();
    }

    void Drop()
    {
        began = Time.Now;
        cards.Clear();
        for (var i = 0; i < Count; i++)
        {
            // Rows of four, by whole division: parcel 0 is at (-3.45, 2.3), parcel 10 in the third
            // row at (1.15, -2.3).
            var place = Objects.Instantiate(card, stage.Transform)!.At((i % 4 - 1.5f) * 2.3f, (1 - i / 4) * 2.3f).Scaled(1 / 65f, 1 / 65f, 1 / 65f);
            cards.Add(place.Get<QorSlotItem>()!);
            // The ids alternate between 1001 and 1002, the two rows of the table made in Prepare;
            // the second argument grows from 0 to 0.5, and the third is true for every third
            // parcel.
            cards[^1].Init(1001 + i % 2, .05f * i, i % 3 == 0, (int)QorSlotTypes.PremiumSlot);
        }
    }
}
