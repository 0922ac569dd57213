/*
 * Times a frame in which one damage-number widget takes four new hits and hands out its corners.
 * Prepare switches off the scene, battle and camera components and gives the widget an atlas of
 * digits. It then plays 100 rounds, so that measuring begins with numbers already on their way.
 */
namespace Vantoria.Bench.Battle;

/// <summary>A rain of hits: 200 numbers in a second, all on their way at once.</summary>
sealed class DamageNumbers() : RunBenchmark("Frame with 200 new damage numbers a second", 1)
{
    readonly List<Vector3> vertices = [];
    readonly List<Vector2> places = [];
    readonly List<Color32> colors = [];
    readonly Vector3[] plain = new Vector3[10_000];

    Drawn numbers = null!;
    /// <summary>
    /// Counts on across rounds. Hit 4 gets type 0 and the value 1,000 + 4 * 37 = 1,148. The
    /// increment comes before the test by 5, so hit 4 is also the first whose flag is set.
    /// </summary>
    int hits;

    public override long GarbageMark => 0;

    public override void Prepare()
    {
        base.Prepare();
        Run.Make<QorOptionSettings>();
        Run.Make<QorSceneManager>(scenes => scenes.Enabled = false);
        var battle = Run.Make<QorBattleManager>(Vantoria.Content.Managers.Shots.Fill);
        battle.Enabled = false;
        battle.battleCameraScr = Run.Make<Qor2DCameraController>(camera =>
        {
            camera.Enabled = false;
            camera.nowCamera = camera.Object.With<Camera>();
        });
        // Four families times twelve signs make 48 sprites, such as img_number_gold_comma.
        var digits = from family in (string[])["givdam", "sufdam", "recovery", "gold"]
                     from sign in (string[])["0", "1", "2", "3", "4", "5", "6", "7", "8", "9", "comma", "plus"]
                     select new AtlasSprite { Name = $"img_number_{family}_{sign}", Outer = new(0, 0, 50, 80) };
        numbers = Run.Make<Drawn>(widget => widget.atlas = new() { Texture = Texture.White, SpriteList = [.. digits] });
        for (var i = 0; i < 100; i++)
            Round();
    }

    public override void Round()
    {
        // At 50 frames a second.
        for (var i = 0; i < 4; i++)
            numbers.AddNumber((QorBattleDamageGUI.DamageType)(hits % 4), 1_000 + hits++ * 37 % 90_000, 0, new(0, i, i), hits % 5 == 0,
                QorBattleDamageGUI.AnimeType.Good);
        Run.Frames(1);
        // Clear keeps the capacity, so refilling the lists allocates nothing once the warm-up has
        // made them large enough.
        vertices.Clear();
        places.Clear();
        colors.Clear();
        numbers.Fill(vertices, places, colors);
    }

    public override void PlainRound()
    {
        for (var i = 0; i < plain.Length; i++)
            plain[i] = new Vector3(i, i, 0) * 0.5f;
    }

    /// <summary>Asked for its corners, as for a picture.</summary>
    public sealed class Drawn : QorBattleDamageGUI
    {
        public void Fill(List<Vector3> verts, List<Vector2> uvs, List<Color32> cols) => OnFill(verts, uvs, cols);
    }
}
