namespace Vantoria.Game.Battle.Units.Party;

/// <summary>
/// Sounds and deformation of a thrown unit that don't come from skills: the rope tightens notch by notch, snaps, and each bounce knocks. Sits on the
/// unit.
/// </summary>
[Passing]
public sealed class ThrownToy : Component
{
    /// <summary>Slower touches are rolling, not bouncing.</summary>
    const float LeastKnock = 2.5f;

    /// <summary>Speed of a knock with full volume, and the volume of the slowest one.</summary>
    const float LoudKnock = 14, QuietestKnock = .35f;

    const float KnockPause = .08f;

    /// <summary>Between the middles of two toys that brush past each other.</summary>
    const float Near = 1.2f;

    /// <summary>Nobody flies so far in a frame: the unit has vanished in one place and appeared in another.</summary>
    const float Leap = 3;

    /// <summary>Additional length of the unit at a full pull.</summary>
    const float Stretch = .22f;

    /// <summary>One sound for each notch of the pull.</summary>
    public string[] notchSounds = [];

    /// <summary>Played in turn, so that no two bounces sound alike.</summary>
    public string[] bounceSounds = [];

    /// <summary>Sounds for the friends passed on the way, with rising pitch.</summary>
    public string[] friendSounds = [];

    /// <summary>Skill with which such a friend cheers.</summary>
    public string friendSkill = "";

    public string releaseSound = "";

    /// <summary>Effect at the point of an impact.</summary>
    public string bounceEffect = "";

    /// <summary>Drawn behind the toy while it flies: scraps of wool, and the thread that shows its way.</summary>
    public ParticleSystem? trail;
    public TrailRenderer? thread;

    QorPlayerBattleController2? unit;
    Felt? felt;
    CharaMode mode;
    int notch, bounces, friends;

    /// <summary>Bit mask of the party members that the unit is passing.</summary>
    int beside;
    float nextKnock;
    Vector3 lastPlace;

    public IEnumerable<string> AssetNames => [.. notchSounds, .. bounceSounds, .. friendSounds, friendSkill, releaseSound, bounceEffect];

    protected override void CreationStep() => unit = Object.Get<QorPlayerBattleController2>();

    protected override void FrameStep()
    {
        if (unit == null)
            return;
        if (mode != unit.nowMode)
        {
            ChangeMode(mode, unit.nowMode);
            mode = unit.nowMode;
        }
        if (mode == CharaMode.Pull)
            Draw(unit);
        if (mode == CharaMode.Shot)
            PassFriends();
    }

    protected override void LateStep()
    {
        var hasLeapt = Vector3.DistanceSquared(lastPlace, Transform.Position) > Leap * Leap;
        lastPlace = Transform.Position;
        if (thread.Alive() is not { Emitting: true } way)
            return;
        if (hasLeapt)
            way.Clear();
        if (trail != null)
            trail.EmissionOn = !hasLeapt;
    }

    /// <summary>The party lets a thrown friend through, so no contact tells of them.</summary>
    void PassFriends()
    {
        if (QorBattleManager.Instance.Alive() is not { playerUnits: var party })
            return;
        var before = beside;
        beside = 0;
        for (var i = 0; i < party.Count; i++)
        {
            if (party[i] is not QorPlayerBattleController2 { nowMode: CharaMode.None or CharaMode.RouletteWait or CharaMode.Standby } friend
                || Vector3.DistanceSquared(friend.Transform.Position, Transform.Position) > Near * Near)
                continue;
            beside |= 1 << i;
            if ((before & 1 << i) == 0)
                Greet(friend);
        }
    }

    protected override void ContactStep(Contact c)
    {
        var knock = MathF.Abs(Vector3.Dot(c.RelativeVelocity, c.Normal));
        var place = InView(c.Point);
        // The roof slows even whoever only brushes it, and nobody sees it.
        if (unit.Alive()?.nowMode != CharaMode.Shot || knock < LeastKnock && place == c.Point || Time.Now < nextKnock)
            return;
        nextKnock = Time.Now + KnockPause;
        if (bounceSounds.Length > 0)
            Play(bounceSounds[bounces++ % bounceSounds.Length], Maths.Lerp(QuietestKnock, 1, MathF.Min(knock / LoudKnock, 1)));
        if (QorPatchManager.Instance.Alive()?.GetAssetBundleObject(Object, bounceEffect) is SceneObject effect)
            QorObjectPoolManager.Instance.Alive()?.CreatePooled(Object, effect, place, Quaternion.Identity);
    }

    /// <summary>The roof of the stage lies above the picture: a knock against it is seen below the gauges at the upper edge.</summary>
    static Vector3 InView(Vector3 place)
    {
        const float gauges = 1.3f;
        if (QorBattleManager.Instance.Alive()?.battleCameraScr.Alive()?.GetCamera().Alive() is not { } eye)
            return place;
        var top = eye.Transform.Position.Y + eye.Size;
        return place.Y > top ? place with { Y = top - gauges } : place;
    }

    void Greet(QorPlayerBattleController2 friend)
    {
        if (friendSounds.Length > 0)
            Play(friendSounds[Math.Min(friends++, friendSounds.Length - 1)], 1);
        friend.mySkillManager.Alive()?.ExecParallelAssetSkill(friendSkill);
    }

    void ChangeMode(CharaMode from, CharaMode to)
    {
        if (to == CharaMode.Pull)
        {
            felt = unit!.GetAvatar()?.GetAvatarBody()?.Object.GetBelow<Felt>();
            notch = friends = 0;
            // Marks all units as passed, so that those near the start don't react.
            beside = -1;
        }
        else
        {
            felt.Alive()?.Drawn = default;
            if (from == CharaMode.Pull && to == CharaMode.ShotWait)
                Play(releaseSound, 1);
        }

        DrawWay(to is CharaMode.Shot or CharaMode.HitSkill or CharaMode.TapSkill);
    }

    /// <summary>Switches the trail; it has to be off while the unit is teleported.</summary>
    public void DrawWay(bool isDrawn)
    {
        if (trail != null)
            trail.EmissionOn = isDrawn;
        if (thread.Alive() is not { } way)
            return;
        // While time stands still the way before a teleport doesn't fade: the new one would be joined to it.
        if (isDrawn && !way.Emitting)
            way.Clear();
        way.Emitting = isDrawn;
    }

    void Draw(QorPlayerBattleController2 pulled)
    {
        var ratio = pulled.GetPullRatio();
        var way = Maths.Normal(pulled.GetShotVector());
        felt.Alive()?.Drawn = new Vector2(way.Z, way.Y) * (ratio * Stretch);

        var reached = (int)(ratio * notchSounds.Length);
        if (reached > notch)
            Play(notchSounds[reached - 1], 1);
        notch = reached;
    }

    static void Play(string sound, float volume)
    {
        if (sound != "")
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(sound, volume, 1);
    }
}
