using System.Collections;

namespace Vantoria.Game.Figures;

// Expressions, between which the eyes blink.
public partial class QorAvatar
{
    const float ClosedTime = 0.03f;

    LooksType currentLooks;
    bool isAsleep, isLulled;

    /// <summary>Face of the set shown; searched for when first needed.</summary>
    QorAvatarSkinEquip? myFace;

    public enum LooksType
    {
        Default = 0,
        Blink = 1,
        Hurt = 2,
        Attack = 3,
        Joy = 4,
        Extra1 = 5,
        Extra2 = 6,
    }

    public void ChangeFace(LooksType type)
    {
        if (type == currentLooks)
            return;
        if (myFace == null)
            myFace = GetFaceSkinEquip();
        if (myFace == null)
            return;
        currentLooks = type;
        if (nowEquip != null)
            myFace.ChangeFace(nowEquip, type);
    }

    /// <param name="duration">Seconds; 0: until the face is reset.</param>
    public void ChangeFace(LooksType type, float duration)
    {
        StopBlink();
        ChangeFace(type);
        // The last one would end this one, too.
        StopRoutine(nameof(WaitAndReset));
        if (duration > 0 && Object.Active)
            StartRoutine(nameof(WaitAndReset), WaitAndReset(duration));
    }

    public void ResetFace()
    {
        ChangeFace(LooksType.Default);
        StartBlink();
    }

    /// <summary>A blow opens its eyes for a moment only.</summary>
    public void Sleep(bool on)
    {
        isAsleep = on;
        SetBaseAnimation(on ? "sleep" : "idle");
        ResetFace();
    }

    /// <summary>Closes the eyes for as long as an effect keeps it asleep.</summary>
    public void Lull(bool on)
    {
        if (isLulled == on)
            return;
        isLulled = on;
        ResetFace();
    }

    public void StartBlink()
    {
        StopBlink();
        if (isAsleep || isLulled)
        {
            ChangeFace(LooksType.Blink);
            return;
        }
        // A figure that was parked or dressed in the moment of a blink would never open its eyes.
        if (currentLooks == LooksType.Blink)
            ChangeFace(LooksType.Default);
        if (Object.Active)
            StartRoutine(nameof(ExecStartBlink), ExecStartBlink());
    }

    public void StopBlink() => StopRoutine(nameof(ExecStartBlink));

    QorAvatarSkinEquip? GetFaceSkinEquip()
    {
        if (nowEquip == null)
            return null;
        foreach (var name in nowEquip.GetEquipAssetNames())
        {
            if (!string.IsNullOrEmpty(name) && nowEquip.equip2obj.GetValueOrDefault(name).Alive()?.Get<QorAvatarSkinEquip>() is { } face)
                return face;
        }
        // Creatures are made in one piece: their body brings the face.
        return GetAvatarBody()?.Object.Get<QorAvatarSkinEquip>();
    }

    IEnumerator WaitAndReset(float duration)
    {
        while (duration > 0)
        {
            yield return null;
            if (!IsHitStop())
                duration -= Time.Frame;
        }
        ResetFace();
    }

    // Made once: all figures blink all the time.
    static readonly object shortRest = Wait.Seconds(0.1f);
    static readonly object[] rests = [Wait.Seconds(3), Wait.Seconds(3.5f), Wait.Seconds(4)];

    IEnumerator ExecStartBlink()
    {
        while (true)
        {
            while (IsTimeStopped())
                yield return null;
            while (currentLooks != LooksType.Default)
                yield return Wait.FrameEnd;
            ChangeFace(LooksType.Blink);
            yield return Wait.Seconds(ClosedTime);

            while (IsTimeStopped())
                yield return null;
            while (currentLooks > LooksType.Blink)
                yield return Wait.FrameEnd;
            ChangeFace(LooksType.Default);
            // Now and then twice in a row.
            yield return Rand.Aside.Range(0, 10) == 0 ? shortRest : rests[Rand.Aside.Range(0, rests.Length)];
        }
    }

    static bool IsTimeStopped() => QorBattleManager.Instance.Alive()?.sceneTimeStopFlag == true;
}
