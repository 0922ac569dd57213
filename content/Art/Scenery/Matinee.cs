using Vantoria.Game.Battle.Cameras;
using Vantoria.Game.Battle.Families.CupboardTheatre;
using Vantoria.Game.Battle.Hud;
using Vantoria.Game.Battle.Stage;
using static System.MathF;

namespace Vantoria.Content.Art.Scenery;

/// <summary>The Cupboard Theatre, put up in the orchard. Its troupe comes on one after another, each through another door.</summary>
internal sealed class Matinee : PlaceKind
{
    /// <summary>Number of costumes, and of troupe members in one wave.</summary>
    const int Costumes = 5, Troupe = 3;

    static readonly int[] doors = [0x4E9AC8, 0xE8A03A, 0x6AB07A, 0xD86A8A, 0x8A7AC0];

    /// <summary>Acts by the number of their wave, and the lines of the song: the first is its title.</summary>
    const int ActTexts = 4000800, SongTexts = 4000810;

    /// <summary>Seconds of a bar of the tune, the bar in which the singing begins, and bars of a line.</summary>
    const float Bar = 4 * 60f / 86;

    const int FirstSung = 5, Sung = 2, Lines = 14;

    public override QorWaveStage AddStage(SceneObject root)
    {
        root.With<QorLyricDataStore>(song => song.lyricDatas =
        [
            new() { textId = SongTexts },
            .. Enumerable.Range(0, Lines).Select(i => new LyricData { textId = SongTexts + 1 + i, startTime = (FirstSung - 1 + i * Sung) * Bar }),
        ]);
        return base.AddStage(root);
    }

    public override QorStage2 AddWave(SceneObject wave) => wave.With<QorVadiroStage>(stage =>
    {
        (stage.battleWaveType, stage.customWaveTelopTextId) = (BattleWaveType.HatsuneMiku, ActTexts + int.Parse(wave.Name["Wave".Length..]));
        (stage.m_MaxClaraDoll, stage.m_MaxInBattleClaraDoll) = (Costumes, Troupe);
        (stage.m_DelayTimeForStartLeadEnter, stage.m_DelayTimeForDrop) = (.35f, .15f);
        (stage.m_CameraFocusForStartLeadEnter, stage.m_CameraFocusForBack) = (Everybody(.5f), Everybody(.4f));
        (stage.m_CameraFocusForDrop, stage.m_WaitTimeCameraFocusForDrop) = (Everybody(.3f), .1f);
        stage.m_CameraFocusPositionForEndLeadEnter = wave.Transform.Position + new Vector3(0, 3.3f, 3);
        stage.m_CameraFocusHokanTimeForEndLeadEnter = .4f;
    });

    public override string Music => "P_BGM_Matinee";

    public override void Build(SceneObject wave, int number, PlaceParts parts) =>
        parts.AddPainted(wave.Child("Theatre").At(-1.3f, 0, 0), "theatre", PaintTheatre);

    static QorBattleCameraFocusInfo Everybody(float time) =>
        new() { cameraMode = QorBattleCameraFocusInfo.CameraMode.AllAndCharacter, cameraHokanTime = time };

    /// <summary>A cupboard as wide as the field, with the doors open.</summary>
    static Canvas PaintTheatre()
    {
        const float half = 800;
        var c = new Canvas(-half, -6, half, 618, 1.1f) { Grain = 1.1f };
        // its back, papered
        c.Fade(Shape.Box(0, 300, half * 2 - 60, 610, 6), 0x6A4A7A, 0x9A6A88);
        for (var i = 0; i < 26; i++)
            c.Fill(Shape.Box(-750 + i * 60, 320, 22, 600, 2), 0xFFE0C0, .07f);
        for (var i = 0; i < doors.Length; i++)
        {
            var x = -500 + i * 250;
            c.Glow(x, 120, 150, 190, 0xFFE08A, .30f, 1.5f);
            c.Wood(Shape.Box(x, 104, 150, 214, 16), 0xB87A46, 5, 8, degrees: 90, ink: 2);
            c.Wood(Shape.Box(x, 98, 122, 196, 12), doors[i], 5, 3, degrees: 90, ink: 1.6f);
            foreach (var (y, high) in (ReadOnlySpan<(float, float)>)[(146, 62), (56, 78)])
                c.Wood(Shape.Box(x, y, 88, high, 8), doors[i], 4, 5, degrees: 90, ink: 1.2f);
            c.Brass(Shape.Circle(x + 46, 96, 8), ink: 1.4f);
            c.Brass(Shape.Star(x, 234, 17, 8, 5, 1), ink: 1.2f);
        }
        // boards of the stage, lit from below
        for (var i = 0; i < 21; i++)
            c.Wood(Shape.Box(-760 + i * 76, 1, 73, 12, 2), i % 2 == 0 ? 0xC98A4E : 0xB87A42, 2, 2);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            c.Wood(Shape.Box(side * 772, 300, 44, 620, 8), 0x8A5638, 6, 10, degrees: 90, ink: 2);
            for (var i = 0; i < 4; i++)
                c.Wool(Shape.Line(side * (738 - i * 26), 560, side * (750 - i * 16), 30 + i * 16, 20, 15), i % 2 == 0 ? 0xC83A4E : 0xA82E44, 8, 8);
            c.Wool(Shape.Box(side * 716, 196, 112, 22, 9, side * 6), 0xFFC84E, 5, 5);
        }
        // the pelmet hangs lowest where its tassels are
        const float fold = 74;
        c.Wool(Shape.Box(0, 592, half * 2, 104) - Shape.Hill(x => 534 + 24 * Abs(Cos(x / fold)), -half, half, 400, 560), 0xC83A4E, 9, 10);
        for (var i = -4; i < 4; i++)
            c.Wool(Shape.Line((i + .5f) * fold * PI, 534, (i + .5f) * fold * PI, 512, 5, 9), 0xFFC84E, 4, 4);
        return c;
    }
}
