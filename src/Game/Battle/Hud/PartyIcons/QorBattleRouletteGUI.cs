namespace Vantoria.Game.Battle.Hud.PartyIcons;

/// <summary>The roulette on which the player selects the next unit to shoot: the one at the selection point.</summary>
public partial class QorBattleRouletteGUI : Component
{
    /// <summary>Ten thousand turns, so that no turning back makes the angle negative.</summary>
    const double defaultAngle = 3_600_000;

    /// <summary>Distance from its place outside at which the wheel counts as open.</summary>
    const float OpenDistance = 100;

    const float SelectedZ = -50;

    /// <summary>Degrees between neighbours.</summary>
    public float iconIntervalAngle = 20;

    public float iconSize = 1;

    /// <summary>Distance from the hub to the icons.</summary>
    public float iconLength = 250;

    public SceneObject? iconTemplate;
    public Collider? rouletteCollider;

    /// <summary>Speed with which the wheel settles on a face.</summary>
    public float adjustSpeed = 3;

    public float flickSpeed = 500;

    /// <summary>Outside the screen.</summary>
    public Vector3 startPos = new(-700, 700, -2500);

    /// <summary>The turning object; its children are the faces.</summary>
    public SceneObject? roulette;

    /// <summary>Brings the wheel in.</summary>
    public Tweener? panelTween;

    public float selectIconScale = 1.5f;
    public string setSoundAssetPath = "";
    public float setSoundVolume = 1;

    // In the order in which they came, which decides their places.
    internal readonly List<int> idlist = [];
    internal readonly Dictionary<int, Member> members = [];

    /// <summary>Angles in degrees: the shown one, and the one that the wheel turns to.</summary>
    internal double nowAngle = defaultAngle, targetAngle = defaultAngle;

    /// <summary>The id of the chosen unit; 0 for none.</summary>
    internal int selectIconId;

    bool isOperation, openFlag, isOpen;

    /// <summary>The choice that the labels tell of.</summary>
    int oldIconId;

    /// <summary>Faces have come, gone or moved.</summary>
    bool isNewPicture;

    static QorBattleManager? Battle => QorBattleManager.Instance.Alive();

    /// <summary>A face on the wheel.</summary>
    internal sealed record Member(int Job, string Name, QorBattleRouletteIcon? Icon)
    {
        /// <summary>Position on the wheel, in degrees.</summary>
        public float Angle;
    }

    protected override void CreationStep()
    {
        Transform.LocalPosition = startPos;
        Init();
    }

    protected override void EnableStep() => Listen();

    protected override void StartStep() => Battle?.SetBattleRouletteGUI(this);

    protected override void FrameStep()
    {
        if (panelTween != null)
            isOpen = Vector3.Distance(Transform.LocalPosition, startPos) >= OpenDistance;
        if (roulette != null)
        {
            if (!isMoveOperation && Math.Abs(targetAngle - nowAngle) > 0.01)
                Turn(nowAngle + (targetAngle - nowAngle) * Math.Clamp(Time.Frame * adjustSpeed, 0.05f, 0.5f));
            selectIconId = getNearIcon(nowAngle);
            if (isOpen && (isNewPicture || selectIconId != oldIconId))
                PlaceFaces();
        }
        // Whoever waits is healed and struck, too.
        foreach (var member in members.Values)
        {
            if (member.Icon.Alive() is { } icon && icon.GetTargetBC() is { } unit)
                icon.SetDying(unit.CheckDying());
        }
        if (isGraphOpen && Battle?.nowShotPlayer.Alive() is { } shooter && (shooter.IsField() || shooter.nowMode == CharaMode.Win))
            CloseAttributeGreaph();
    }

    protected override void DisableStep() => StopListening();

    protected override void DestructionStep()
    {
        CharacteristicInfoScr.Alive()?.RecycleCharacteristicIcon();
        CharacteristicplusInfoScr.Alive()?.RecycleCharacteristicIcon();
        if (Battle is { } battle && battle.battleRouletteGUI == this)
            battle.DelBattleRouletteGUI();
    }

    public void Open() => Slide(true);

    public void Close() => Slide(false);

    public void AddIcon(QorBattleController2? unit)
    {
        if (unit != null && !members.ContainsKey(unit.GetID()))
            Add(unit.GetID(), unit.GetJob(), unit.GetCharacterName(), idlist.Count)?.SetUp(unit);
    }

    /// <param name="playerType">0 for a member, 1 for the player's own character, 2 for a friend's.</param>
    public void AddIcon(int id, int jobId, int level, string name, int playerType, bool dying, int attribute, int newAttribute)
    {
        if (members.ContainsKey(id) || Add(id, jobId, name, idlist.Count) is not { } icon)
            return;
        icon.SetIconJob(jobId, playerType == 0 || QorBattleRouletteIcon.LooksLikeMember(jobId));
        icon.SetIconFrame(playerType);
        icon.SetLevel(level);
        icon.SetDying(dying);
        icon.SetAttribute(attribute, newAttribute);
    }

    /// <summary>Another unit takes the place of one.</summary>
    public void ChangeIcon(QorBattleController2? beforeUnit, QorBattleController2? afterUnit)
    {
        if (beforeUnit == null || afterUnit == null || iconTemplate == null || idlist.IndexOf(beforeUnit.GetID()) is not (>= 0 and var place))
            return;
        Remove(beforeUnit.GetID());
        Add(afterUnit.GetID(), afterUnit.GetJob(), afterUnit.GetCharacterName(), place)?.SetUp(afterUnit);
    }

    public void DelIcon(int id)
    {
        if (!members.ContainsKey(id))
            return;
        Remove(id);
        setIconAngle();
    }

    public void AllDelIcon() => Init();

    public int GetIconNum() => idlist.Count;

    public int GetIconID(int index) => index < idlist.Count ? idlist[index] : 0;

    public void RotateToCharacter(int id)
    {
        if (members.TryGetValue(id, out var member))
            AdjustRouletteRotation(defaultAngle - member.Angle);
    }

    void Init()
    {
        foreach (var member in members.Values)
            Destroy(member.Icon.Alive()?.Object);
        idlist.Clear();
        members.Clear();
        Turn(defaultAngle);
        targetAngle = defaultAngle;
        isOpen = openFlag = false;
        (selectIconId, oldIconId) = (0, 0);
        ClearLabels();
        ChooseGraph();
    }

    void Slide(bool open)
    {
        if (openFlag == open)
            return;
        openFlag = isOperation = open;
        panelTween.Alive()?.Play(open);
    }

    QorBattleRouletteIcon? Add(int id, int job, string name, int place)
    {
        if (iconTemplate == null)
            return null;
        var face = Instantiate(iconTemplate, roulette.Alive()?.Transform);
        face.Scaled(iconSize, iconSize);
        var icon = face.Get<QorBattleRouletteIcon>();
        idlist.Insert(place, id);
        members[id] = new(job, name, icon);
        setIconAngle();
        return icon;
    }

    void Remove(int id)
    {
        if (!members.Remove(id, out var member))
            return;
        idlist.Remove(id);
        Destroy(member.Icon.Alive()?.Object);
    }

    /// <summary>The first in the middle, the others on both sides in turns.</summary>
    void setIconAngle()
    {
        for (var i = 0; i < idlist.Count; i++)
        {
            var member = members[idlist[i]];
            member.Angle = iconIntervalAngle * ((i + 1) / 2) * (i % 2 == 1 ? 1 : -1);
            member.Icon.Alive()?.Transform.LocalPosition = Vector3.Transform(new(iconLength, 0, 0), Maths.AngleAxis(member.Angle, Vector3.UnitZ));
        }
        isNewPicture = true;
        AdjustRouletteRotation(nowAngle);
    }

    void Turn(double angle)
    {
        nowAngle = angle;
        roulette.Alive()?.Transform.LocalEuler = new(0, 0, (float)(angle % 360));
        isNewPicture = true;
    }

    /// <summary>The member whose face is nearest to the selection point at that angle of the wheel; 0 for an empty wheel.</summary>
    int getNearIcon(double angle)
    {
        var (nearest, id) = (double.MaxValue, 0);
        foreach (var other in idlist)
        {
            if (Math.Abs(Stop(angle, members[other].Angle) - angle) is var way && way < nearest)
                (nearest, id) = (way, other);
        }
        return id;
    }

    /// <summary>The wheel goes on to the nearest angle at which a face stands at the selection point.</summary>
    internal void AdjustRouletteRotation(double angle)
    {
        var nearest = getNearIcon(angle);
        if (nearest != 0)
            targetAngle = Stop(angle, members[nearest].Angle);
    }

    /// <summary>The angle nearest to the present one at which a face stands at the selection point.</summary>
    static double Stop(double angle, float face) => Math.Round((angle + face) / 360) * 360 - face;

    void PlaceFaces()
    {
        isNewPicture = false;
        foreach (var id in idlist)
        {
            if (members[id].Icon.Alive()?.Transform is not { } face)
                continue;
            face.Rotation = Quaternion.Identity;
            var selected = id == selectIconId;
            face.LocalScale = new(selected ? selectIconScale * iconSize : iconSize);
            face.LocalPosition = face.LocalPosition with { Z = selected ? SelectedZ : 0 };
        }
        if (selectIconId == oldIconId)
            return;
        TellOf(selectIconId);
        if (isOperation && oldIconId != 0 && setSoundAssetPath != "")
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(setSoundAssetPath, setSoundVolume, 1);
        oldIconId = selectIconId;
    }
}
