using System.Collections;

namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Puts the princess and the player on a map, beside a stage. After a battle they cheer there, or mourn.</summary>
public class MapParty : Component
{
    /// <summary>Seconds.</summary>
    const float CheeringTime = 4;

    static readonly Vector3 parked = new(-5000, -5000, 0);

    /// <summary>Position of the princess from the stage, and her rotation.</summary>
    static readonly Vector3 princessPlace = new(65, 0, -350), princessTurn = new(13, 160, 350);

    const float PlayerDepth = -250;

    /// <summary>Beyond it the party stands at the isle's right end.</summary>
    const float Edge = 340;

    /// <summary>How a job's figure is shown; some face another way as soon as they stand.</summary>
    readonly record struct Pose(float Size, float Edge, Vector3 Turn, float X, float Y, bool TurnsWhenPlaced = false);

    static readonly Vector3 turnedWhenPlaced = new(0, 115, 0);

    static readonly Pose usual = new(80, 0.7f, new(12, 157, 0), 135, 55);

    static readonly Dictionary<int, Pose> poses = new()
    {
        [62] = usual with { Turn = new(0, 70, -12) },
        [607] = new(50, 0.7f, new(0, 130, 0), 155, 115),
        [609] = usual with { Turn = new(0, 130, 0) },
        [643] = usual with { Turn = new(0, 130, 0) },
        [615] = usual with { TurnsWhenPlaced = true },
        [616] = usual with { Turn = new(12, 120, 0) },
        [617] = usual with { Turn = new(0, 120, 0) },
        [618] = new(50, 0.7f, new(0, 130, 0), 135, 116),
        [662] = new(50, 0.7f, new(0, 130, 0), 135, 116),
        [644] = usual with { X = 195, TurnsWhenPlaced = true },
        [646] = new(75, 1, new(12, 145, 0), 135, 55),
        [654] = new(60, 0.7f, new(0, 130, 0), 155, 55),
        [900] = new(65, 1, new(12, 157, 0), 135, 95),
        [901] = new(70, 1, new(0, 130, 0), 135, 106),
        [902] = usual with { Y = 120 },
        [950] = new(62, 1, new(6, 120, 0), 135, 70),
    };

    public MapBase Map;

    /// <summary>Scale of the figures and of the space between them: on a map with close stages they must not hide the next.</summary>
    public float PartySize = 1;

    (Transform? Icon, Transform? StandPoint, float AreaX) standing;

    /// <summary>Held upright, the screen ends beside the isle: a leader who keeps his distance from the others would be cut off there.</summary>
    bool isAtEdge;

    protected static QorAvatarManager Figures => QorAvatarManager.Instance;

    static Pose PlayerPose => poses.GetValueOrDefault(User.GetJobID(), usual);

    /// <param name="re">The party is the same: only its figures are taken anew.</param>
    public void CreateModel(bool re)
    {
        if (!re)
            QorBattleManager.Instance.LoadAllPlayerAndPrincess(false);
        Map.Princess = Figures.GetAvatar("princess", true);
        Map.Player = Figures.GetAvatar("player", true);
        UpdateModel();
        StartRoutine(SetInstallationEquipParam());
    }

    public void UpdateModel()
    {
        if (Map.Princess.Alive() is { } princess)
        {
            Park(princess);
            princess.SetScale(80 * PartySize, 80 * PartySize, PartySize);
            Rules.RotateObject(princess.Object, PrincessTurn());
        }
        if (Map.Player.Alive() is { } player)
        {
            Park(player);
            player.Get<RigidBody>()?.IsKinematic = true;
            var pose = PlayerPose;
            player.SetScale(pose.Size * PartySize, pose.Size * PartySize, pose.Edge * PartySize);
            Rules.RotateObject(player.Object, pose.Turn);
        }
    }

    /// <summary>Each figure has its own depth, independent of the stage's.</summary>
    public virtual void SetModelPos(float pos_x, float pos_y, float pos_z)
    {
        var stage = new Vector3(pos_x, pos_y, 0);
        Map.Princess.Alive()?.Transform.LocalPosition = stage + Near(princessPlace);
        if (Map.Player.Alive() is not { } player)
            return;
        var pose = PlayerPose;
        player.Transform.LocalPosition = stage + Near(new(isAtEdge ? Math.Min(pose.X, usual.X) : pose.X, pose.Y, PlayerDepth));
        if (pose.TurnsWhenPlaced)
            Rules.RotateObject(player.Object, turnedWhenPlaced);
    }

    /// <summary>A tap can end it.</summary>
    public void Cheer(bool isWon)
    {
        Map.ResultEffectDraw = true;
        StartRoutine(nameof(Cheering), Cheering(isWon ? 0 : 1));
    }

    public void PlayerEndSkill()
    {
        foreach (var figure in (ReadOnlySpan<QorAvatar?>)[Map.Princess, Map.Player])
        {
            if (figure.Alive()?.GetBattleController() is not { } unit)
                continue;
            unit.mySkillManager.Alive()?.EndSkill();
            unit.StopSkillAnimation(true);
        }
        StopRoutine(nameof(Cheering));
        Map.ResultEffectDraw = false;
    }

    /// <param name="areaX">Position of the stage's area on the map.</param>
    internal void StandAt(Transform icon, Transform? standPoint, float areaX)
    {
        standing = (icon, standPoint, areaX);
        var place = standPoint == null ? icon.LocalPosition : icon.LocalPosition + standPoint.LocalPosition;
        isAtEdge = QorSceneManager.IsUpright && place.X > Edge;
        SetModelPos(place.X + areaX, place.Y, place.Z);
    }

    /// <summary>Where its stage is now: the isles are steeper when the screen stands.</summary>
    internal void StandAgain()
    {
        if (standing.Icon.Alive() is { } icon)
            StandAt(icon, standing.StandPoint, standing.AreaX);
    }

    protected Vector3 Near(Vector3 place) => place with { X = place.X * PartySize, Y = place.Y * PartySize };

    protected void PutOnMap(QorAvatar figure)
    {
        figure.Transform.SetParent(Map.Isles.Transform, keepWorld: false);
        // The figure's equipment may still be loading.
        figure.SetRendererLayer((int)Layer.UI2D);
    }

    /// <summary>Out of sight until a stage is chosen, and a part of the map from now on.</summary>
    void Park(QorAvatar figure)
    {
        PutOnMap(figure);
        figure.Transform.LocalPosition = parked;
    }

    /// <summary>Some dresses have their own rotation in the table.</summary>
    static Vector3 PrincessTurn()
    {
        var dress = User.UsePrincessAppearance ? User.PrincessAppearanceDress : User.GetPrincessItemId();
        if (!Tables.ContainsId("mst_expower_itemdatas", dress))
            return princessTurn;
        int Angle(string axis) => Tables.GetIntFromLabel("mst_expower_itemdatas", dress, "wrot_" + axis);
        var turn = new Vector3(Angle("x"), Angle("y"), Angle("z"));
        return turn is { X: >= 0, Y: >= 0, Z: >= 0 } ? turn : princessTurn;
    }

    IEnumerator SetInstallationEquipParam()
    {
        while (Map.Princess.Alive() is { } dressing && !dressing.CheckCompleteEquip())
            yield return null;
        if (Map.Princess.Alive() is { } princess)
            foreach (var accessory in princess.GetAllBelow<QorAvatarNormalInstallationEquip>())
                accessory.WorldMapInitParam();
    }

    IEnumerator Cheering(int skill)
    {
        foreach (var figure in (QorAvatar?[])[Map.Princess, Map.Player])
            figure.Alive()?.GetBattleController().Alive()?.GoEventSkill(skill, false);
        yield return Wait.Seconds(CheeringTime);
        PlayerEndSkill();
    }
}
