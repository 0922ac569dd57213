using Vantoria.Content.World;
using Vantoria.Content.World.Tables;
using Vantoria.Engine.Physics;
using Vantoria.Game.Battle.Cameras;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Battle.Stage.Scenery;
using Vantoria.Game.Core.Enums;

namespace Vantoria.Content.Art.Scenery;

/// <summary>
/// Turns painted scenery into a battlefield: places of all units, limits of the camera, colliders. All positions of a wave are relative to its
/// middle; the ground's upper edge is at 0. The camera looks from +x, so +z is to the right.
/// </summary>
internal static class PlaceRules
{
    /// <summary>The field of a wave, which the camera never leaves: as large as one painted sheet.</summary>
    const float Top = 8.4f, Bottom = -1.75f, HalfWidth = 10.5f;

    /// <summary>The end of the party's line stands beside the field.</summary>
    const float Queue = 8;

    /// <summary>Thinner walls let very fast units through.</summary>
    const float Thickness = 1;

    /// <summary>In each wave. So many are planned, too: the player reads how many there are.</summary>
    public const int Coins = 3;

    /// <summary>Height of a coin that would hang before the clock of the tide.</summary>
    const float BelowClock = 2.6f;

    /// <summary>Coins of a wave with scales: none hides a spring, nor what the scales take.</summary>
    static readonly (float Z, float Y)[] aroundScales = [(-2.9f, 3.6f), (1.2f, .9f), (4.4f, 3.9f)];

    /// <summary>Coins beside threads, which the eye has to follow from end to end.</summary>
    static readonly (float Z, float Y)[] amongThreads = [(-2, 2.9f), (0, 3.7f), (1.9f, 4.5f)];

    /// <summary>Deeper than any unit.</summary>
    const float WallDepth = 20;

    /// <summary>
    /// The kicked unit starts here; the princess stands behind it, and the party queues behind her. She needs 1.5 for her leap: standing nearer, she would
    /// step back first when the finger lets go.
    /// </summary>
    const float Launch = -4, Princess = -5.5f;

    /// <summary>The mark is at the middle of the unit that stands there.</summary>
    const float LaunchHeight = 0.7f;

    /// <summary>
    /// Where the camera rests when it looks at one of the sides. The player must see the targets while aiming, also on an upright screen: the party's
    /// side shows the first enemies too.
    /// </summary>
    const float PlayerSide = 0, EnemySide = 3;

    /// <summary>The first five enemies of a wave stand in a row, the other five between them.</summary>
    const float FirstEnemy = 2.4f, EnemyDistance = 1.9f;

    /// <summary>Neighbours strike together: five blows one by one would take too long.</summary>
    const int AtOnce = 3;

    /// <summary>Of ordinary waves, by area; elsewhere it is that of the first.</summary>
    static readonly string[] battleMusic = ["P_BGM_Battle", "P_BGM_BattleOrchard", "P_BGM_BattleLocks", "P_BGM_BattleKiln"];

    /// <param name="calls">Kind of announcement for each wave.</param>
    /// <param name="perches">Put points of a wave that are above the ground, up to rank 5 and later.</param>
    /// <param name="shades">What nobody sees in each wave.</param>
    /// <param name="watchman">The unit that catches members, if any.</param>
    public static void Add(SceneObject root, IReadOnlyList<SceneObject> waves, QorStage2.WavePopupType[] calls, PlaceKind kind, int area,
        Func<int, bool, (int Point, float Y)[]> perches, Shade[] shades, string? watchman = null)
    {
        AddBackground(root.Transform.Find("Background")!.Object);
        var last = Array.FindLastIndex(calls, call => call != QorStage2.WavePopupType.ExBoss);
        var stages = waves.Select((wave, i) => AddWave(wave, perches(i + 1, false), perches(i + 1, true), shades[i], calls[i], i == last, kind, area)).ToArray();
        root.With<QorWaveStageExtensionData>();
        if (watchman != null)
            root.With<QorWaveStageWithAutoNPC>(stage => (stage.waveStages, stage.autoNPCAssetNames) = (stages, [watchman]));
        else
            kind.AddStage(root).waveStages = stages;
    }

    /// <summary>A single wave, which a small preview shows completely.</summary>
    public static QorStage2 AddPreview(SceneObject root, SceneObject field)
    {
        const float height = 3.1f;
        AddBackground(root.Transform.Find("Background")!.Object);
        AddGround(field.Transform.Find("Ground")!.Object);
        var stage = AddField(field, -1, 1, new());
        // The ground lies at the lower edge.
        foreach (var side in (ReadOnlySpan<SceneObject>)[stage.playerAreaObject!, stage.enemyAreaObject!])
            side.Transform.LocalPosition = side.Transform.LocalPosition with { Y = height - 0.8f };
        (stage.cameraMinSize, stage.startCameraSize, stage.cameraMaxSize) = (height, height, height);
        stage.skillPreViewIntervalTime = 1.2f;
        root.With<QorWaveStage>(all => all.waveStages = [stage]);
        return stage;
    }

    /// <summary>Something to stand on, with its upper edge at the object's place.</summary>
    public static void AddBoard(SceneObject board, float width) =>
        board.With<BoxCollider>(box => (box.Center, box.Size) = (new(0, -Thickness / 4, 0), new(WallDepth, Thickness / 2, width)));

    /// <summary>A crate that stands on its place.</summary>
    public static void AddCrate(SceneObject crate)
    {
        const float size = BoardLook.Crate / Landscape.Points;
        crate.With<BoxCollider>(box => (box.Center, box.Size) = (new(0, size / 2, 0), new(WallDepth, size, size)));
    }

    /// <summary>Places tiaras in an arc over the field.</summary>
    public static void AddTiaras(SceneObject wave, int count)
    {
        const float wide = 1.7f, high = 5.2f;
        for (var i = 0; i < count; i++)
        {
            var aside = i - (count - 1) / 2f;
            var z = 2 + aside * wide;
            wave.Child("Tiara").At(0, AboveBoards(wave, high - aside * aside * .5f, z), z).With<QorPutTiara>();
        }
    }

    /// <summary>Behind the Hush, which has not heard him come; birds above the party, where no shot passes.</summary>
    public static void AddAlly(SceneObject wave, EnemyDef who) =>
        (who.Voice == null ? wave.Child("Ally").At(0, 3.4f, -5.7f)
            // Not so far that the edge of the picture hides them before each kick.
            : wave.Child("Ally").At(0, 0, 7.3f)).With<QorPutSupporter2>(put => put.popEnemyID = who.Id);

    /// <summary>
    /// Adds a guest for the victory: an NPC who has helped before. Birds appear above the party, all others beside its last member.
    /// </summary>
    public static void AddGuest(QorWaveStage stage, EnemyDef who) => stage.victoryGuestSupporters =
    [
        new()
        {
            guestAssetName = who.Model, position = who.Voice == null ? new(0, 2.2f, -1.6f) : new(0, 0, -6.8f), scale = who.Scale / 100f,
            popMode = QorWaveStage.VictoryGuestPopMode.FadeIn, popDelayTime = .3f,
        },
    ];

    /// <summary>A single enemy of a stage is announced by name.</summary>
    public static void Announce(SceneObject root, EnemyDef who)
    {
        var label = root.Get<QorWaveStageExtensionData>()!;
        (label.m_AdditionalWaveLabelTextId, label.m_AdditionalWaveLabelTextColor) = (EnemyRows.NameTexts + who.Id, Kit.Rgb(0xFFE9A0));
    }

    /// <summary>Below the number of each wave stands what is unusual there.</summary>
    public static void SetFirstBlow(SceneObject root, int kick, int text)
    {
        var rules = root.Get<QorWaveStageExtensionData>()!;
        rules.m_StartEnemyAttackBattleTurn = kick;
        (rules.m_AdditionalWaveLabelTextId, rules.m_IsStartLineBreakAdditionalWaveLabelText) = (text, true);
        rules.m_AdditionalWaveLabelTextColor = Kit.Rgb(0xFFE9A0);
    }

    static void AddBackground(SceneObject background) => background.With<QorBGManager>(manager =>
    {
        var layers = Enum.GetValues<Depth>()
            .Select(depth => (Layer: background.Transform.Find(depth.ToString())?.Object, Follow: depth.Follow(), Scale: depth.UprightScale()))
            .Where(part => part.Layer != null)
            .ToArray();
        (manager.BG, manager.BGMoveVal) = ([.. layers.Select(part => part.Layer)], [.. layers.Select(part => part.Follow)]);
        manager.uprightScales = [.. layers.Select(part => part.Scale)];
        // The ground stays visible when a skill darkens the place.
        manager.fadeBgRenderers = [.. layers.Where(part => part.Follow != 0).SelectMany(part => part.Layer!.GetAllBelow<Renderer>())];
    });

    /// <summary>Position of a put point; they count from 1.</summary>
    public static float EnemyAt(int point) => FirstEnemy + (point <= 5 ? point - 1 : point - 5.5f) * EnemyDistance;

    static QorStage2 AddWave(SceneObject wave, (int Point, float Y)[] perches, (int Point, float Y)[] later, Shade shade,
        QorStage2.WavePopupType call, bool isLast, PlaceKind kind, int area)
    {
        AddGround(wave.Transform.Find("Ground")!.Object);
        for (var i = 0; i < QorBattleData2.MAX_WAVE_POP; i++)
        {
            var (height, laterHeight) = (HeightOf(perches), HeightOf(later));
            // The first place of a foe counts, and this one is there at the later ranks only.
            if (laterHeight != height)
                AddPlace(wave.Transform.Find("From Rank 6")!.Object, laterHeight);
            AddPlace(wave, height);

            float HeightOf((int Point, float Y)[] perches) => perches.FirstOrDefault(perch => perch.Point == i + 1).Y;

            void AddPlace(SceneObject o, float height) => o.Child($"Enemy{i + 1}").At(0, height, EnemyAt(i + 1)).With<QorPutEnemy2>(put =>
            {
                put.popID = i + 1;
                put.attackOrder = i / AtOnce + 1;
                put.isPerch = height > 0;
            });
        }
        // Over a lever on its board no throw reaches the last one, nor the second one behind a hanging beam: it hangs where a flat throw passes.
        var barred = wave.GetBelow<QorFrontierSwitchGimmickBattleController>() != null ? Coins - 1
            : wave.GetBelow<QorDoubleJointGimmickBattleController2>() != null ? 1 : Coins;
        (float Z, float Y)[]? set = wave.GetBelow<GreatScales>() != null ? aroundScales : wave.GetBelow<ThreadToggle>() != null ? amongThreads : null;
        for (var i = 0; i < Coins; i++)
        {
            var z = -1 + i * 2.5f;
            // The first one would hide the next hour.
            var y = i == barred ? 2 : i == 0 && wave.GetBelow<TideClock>() != null ? BelowClock : 3.5f + i;
            (z, y) = set?[i] ?? shade.Clear(wave, z, AboveBoards(wave, y, z));
            wave.Child("Coin").At(0, y, z).With<QorPutCoin2>();
        }

        var stage = AddField(wave, PlayerSide, EnemySide, kind);
        stage.PrincessAreaObject = wave.Child("PrincessArea").At(0, kind.Stand, Princess);
        stage.playerComaAreaObject = wave.Child("LaunchArea").At(0, kind.Stand + LaunchHeight, Launch);
        (stage.cameraMinSize, stage.startCameraSize, stage.cameraMaxSize) = (4.4f, 5, 5);
        stage.bgmAssetName = kind.Music is { } own ? own : call == QorStage2.WavePopupType.ExBoss ? "P_BGM_Echo"
            : isLast || call == QorStage2.WavePopupType.Boss ? "P_BGM_Boss" : battleMusic.ElementAtOrDefault(area - 1) ?? Planets.Of(area)?.Music ?? battleMusic[0];
        // Half as loud as it is written, as everywhere: the hits lie above it.
        stage.bgmVolume = 0.5f;
        stage.wavePopupType = call;
        return stage;
    }

    /// <summary>Height for a coin or a tiara: one that touches a board counts as caught, so it hangs above it.</summary>
    static float AboveBoards(SceneObject wave, float y, float z)
    {
        const float reach = .9f;
        foreach (var box in wave.GetAllBelow<BoxCollider>())
        {
            if (box.Transform is not { Object.Name: "Plank", Parent: { } board } plank || MathF.Abs(board.LocalPosition.Z - z) > box.Size.Z / 2 + reach)
                continue;
            var top = board.LocalPosition.Y + MathF.Tan(-plank.LocalEuler.X * MathF.PI / 180) * (z - board.LocalPosition.Z);
            if (MathF.Abs(top - y) < reach)
                y = top + reach;
        }
        return y;
    }

    /// <summary>Limits of the camera, and its rest position.</summary>
    static QorStage2 AddField(SceneObject wave, float playerSide, float enemySide, PlaceKind kind)
    {
        var stage = kind.AddWave(wave);
        stage.playerAreaObject = wave.Child("PlayerArea").At(0, (Top + Bottom) / 2, playerSide);
        stage.enemyAreaObject = wave.Child("EnemyArea").At(0, (Top + Bottom) / 2, enemySide);
        stage.cameraScreenObject = wave.Child("Screen").On((int)Layer.IgnoreRaycast);
        stage.cameraScreenObject.With<BoxCollider>(box =>
            (box.IsTrigger, box.Center, box.Size) = (true, new(0, (Top + Bottom) / 2, 0), new(1, Top - Bottom, HalfWidth * 2)));
        return stage;
    }

    static void AddGround(SceneObject ground)
    {
        ground.With<GroundCollider>(floor => floor.Line = [new(-HalfWidth - Queue, 0), new(HalfWidth, 0)]);
        // Stops units that are thrown back, but not those that wait behind it.
        AddWall("Left", 0, -HalfWidth, Top * 3, Thickness).Layer = (int)Layer.Gimmick;
        AddWall("Right", 0, HalfWidth, Top * 3, Thickness);
        AddWall("Roof", Top + Thickness, 0, Thickness, HalfWidth * 2);

        SceneObject AddWall(string name, float y, float z, float height, float length) =>
            ground.Child(name).At(0, y, z + Math.Sign(z) * length / 2).With<BoxCollider>(wall => wall.Size = new(WallDepth, height, length)).Object;
    }
}
