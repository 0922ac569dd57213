using System.Collections;
using PrincessType = Vantoria.Game.Battle.Units.Princess.QorPrincessBattleController2.PrincessType;

namespace Vantoria.Game.Battle.Manager;

/// <summary>
/// The dresses of the two princesses may call somebody who is thrown before the party's next one: in the same turn, after which nobody else acts.
/// </summary>
internal sealed class PrincessOrders(QorBattleManager battle)
{
    const string PlayersFigure = "PSPlayerPrincess", FriendsFigure = "PSFriendPrincess";

    /// <summary>Places outside the camera's view.</summary>
    static readonly Vector3 playersPlace = new(-200, 0, 0), friendsPlace = new(-600, 0, 0);

    readonly BattleField field = battle.Field;

    /// <summary>Hidden figures that carry the skills of the player's dress and of the friend's.</summary>
    QorPrincessBattleController2? playersFigure, friendsFigure;

    /// <summary>Such a shot has just been played. A battle that is taken up again knows it, too.</summary>
    public bool WasLast { get; set; }

    /// <summary>The turn goes on after such a shot: its kick is on the screen already.</summary>
    public bool IsKickCounted { get; set; }

    public QorPrincessBattleController2? FigureOf(PrincessType whose) => whose switch
    {
        PrincessType.Player => playersFigure.Alive(),
        PrincessType.Friend => friendsFigure.Alive(),
        _ => null,
    };

    /// <summary>Those who can be called come with the battle.</summary>
    public IEnumerator Load()
    {
        if (QorUserStatusManager.Instance == null || Run?.BattleData is not { } record || QorPrincessVoiceManager.Instance is not { } voices
            || battle.bchara.Alive() is not { } builder || field.Princess.Alive() is not { } princess)
        {
            yield break;
        }

        List<string> waiting = [];
        playersFigure = MakeFigure(true, User.GetPrincessItemId(), PlayersFigure);
        if (playersFigure != null)
            waiting.Add(PlayersFigure);
        friendsFigure = MakeFigure(false, record.GetFriendPrincessItemId(), FriendsFigure);
        if (friendsFigure != null)
            waiting.Add(FriendsFigure);
        if (waiting.Count > 0)
            yield return battle.StartRoutine(builder.waitCharacter(waiting));

        princess.SyncPrincessDressSkillData(playersFigure.Alive()?.GetPrincessDressSkillData(PrincessType.Player),
            friendsFigure.Alive()?.GetPrincessDressSkillData(PrincessType.Friend));
        waiting.Clear();
        foreach (var (type, name) in new[]
        {
            (PrincessType.Player, QorPrincessBattleController2.PlayerPrincessOrderUnitAvatarName),
            (PrincessType.Friend, QorPrincessBattleController2.FriendPrincessOrderUnitAvatarName),
        })
        {
            if (princess.GetPrincessDressSkillData(type) is not { } skill
                || skill is { SkillType: QorPrincessDressSkillData.DressSkillType.None, IsRare10Dress: false })
            {
                continue;
            }
            waiting.Add(name);
            yield return battle.StartRoutine(builder.CreatePrincessOrderUnitAvatar(skill.SkillType, name, skill));
        }
        if (waiting.Count > 0)
            yield return battle.StartRoutine(builder.waitCharacter(waiting));
        yield return battle.StartRoutine(voices.LoadAllPrincessVoice(User.GetPrincessItemId()));
        yield return battle.StartRoutine(voices.LoadFriendPrincessVoice(record.GetFriendPrincessItemId()));
    }

    /// <summary>Null for a dress without such a skill.</summary>
    QorPrincessBattleController2? MakeFigure(bool isPlayer, int dress, string name)
    {
        if (new QorPrincessDressSkillData(dress).DressItemId <= 0)
            return null;
        if (QorAvatarManager.Instance.CreatePrincessSkillAvatar(name, dress, true, isPlayer).Alive() is not { } avatar)
            return null;
        avatar.Transform.SetParent(battle.Transform, keepWorld: false);
        avatar.Transform.LocalPosition = isPlayer ? playersPlace : friendsPlace;
        if (avatar.Get<QorSkillManager2>() is { } skills)
            skills.Object.Layer = (int)Layer.PrincessAndPet;
        return avatar.Get<QorPrincessBattleController2>();
    }

    /// <summary>The battle ends.</summary>
    public void Unload()
    {
        List<string> models =
        [
            QorPrincessBattleController2.PlayerPrincessOrderUnitAvatarName, QorPrincessBattleController2.PlayerPrincessOrderUnitBallAvatarName,
            QorPrincessBattleController2.FriendPrincessOrderUnitAvatarName, QorPrincessBattleController2.FriendPrincessOrderUnitBallAvatarName,
        ];
        if (playersFigure.Alive() != null)
            models.Add(PlayersFigure);
        if (friendsFigure.Alive() != null)
            models.Add(FriendsFigure);
        playersFigure = friendsFigure = null;
        foreach (var name in models)
            QorAvatarManager.Instance.Alive()?.DestroyAvatar(name);
    }

    /// <param name="isTakenUp">The wave was interrupted in the middle of a turn.</param>
    public void BeginWave(bool isTakenUp)
    {
        WasLast &= isTakenUp;
        IsKickCounted = false;
    }

    /// <summary>The called unit takes the place of the next one, which goes back into the line.</summary>
    public void Call(QorPlayerBattleController2? unit)
    {
        if (unit.Alive() is not { } called)
            return;
        battle.Choice.Close();
        battle.ShotOrder.LetAnotherFirst();
        field.Shooter.Alive()?.SetNowMode(CharaMode.RouletteWait);
        field.Shooter = called;
        called.SetNowMode(CharaMode.Set);
        called.NotifySummonedByPrincessOrder();
    }

    /// <summary>The called unit goes, thrown or not.</summary>
    public void Dismiss()
    {
        if (field.Shooter.Alive() is { } called)
        {
            called.AbsoluteResetAllSkillBuff();
            called.ResetRigidbodyVelocity(true);
            if (called.myAvatar.Alive() is { } avatar)
                QorAvatarManager.Instance.Alive()?.RecycleAvatar(avatar);
        }
        field.Shooter = null;
        field.Princess.Alive()?.EndPrincessOrder();
    }

    /// <summary>It has been thrown.</summary>
    public IEnumerator FadeOut()
    {
        if (field.Shooter.Alive() is { } called)
        {
            var time = field.Princess.Alive()?.m_FadeOutTimeForPrincessOrderUnit ?? 1;
            called.SetAlphaAnimation(0, time, false);
            yield return Wait.Seconds(time);
        }
        else if (!field.HasOrder)
        {
            yield break;
        }
        // Also when the summoned unit is gone: no other unit can be selected while the order runs.
        Dismiss();
        IsKickCounted = true;
    }

    /// <summary>The wave is won: whoever still waits for the throw goes. False while one flies, who may finish his shot.</summary>
    public bool TryEnd()
    {
        switch (field.Princess.Alive()?.PrincessOrderState ?? QorPrincessBattleController2.PrincessOrderStates.None)
        {
            case QorPrincessBattleController2.PrincessOrderStates.None:
                return true;
            case QorPrincessBattleController2.PrincessOrderStates.WaitForShot:
                Dismiss();
                return true;
            default:
                return false;
        }
    }
}
