using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// The princess's part: the unit that she calls for one more shot, the figures that carry her dress's skill, and her moods.
public partial class QorBattleManager
{
    /// <summary>Places outside the camera's view.</summary>
    static readonly Vector3 playerSkillPrincessPlace = new(-200, 0, 0), friendSkillPrincessPlace = new(-600, 0, 0);

    static readonly Vector3 gladEffectOffset = new(-5, 0, 0), angryEffectOffset = new(7, 0, 0);

    /// <summary>Effects of the princess's joy and anger.</summary>
    public SceneObject? princessYoroPrefab, princessPunPrefab;

    /// <summary>Null for a dress without such a skill.</summary>
    QorPrincessBattleController2? CreateSkillPrincessAvatar(bool isPlayer, int id, string avaname)
    {
        if (new QorPrincessDressSkillData(id).DressItemId <= 0)
            return null;
        if (QorAvatarManager.Instance.CreatePrincessSkillAvatar(avaname, id, true, isPlayer).Alive() is not { } avatar)
            return null;
        avatar.Transform.SetParent(Transform, keepWorld: false);
        avatar.Transform.LocalPosition = isPlayer ? playerSkillPrincessPlace : friendSkillPrincessPlace;
        if (avatar.Get<QorSkillManager2>() is { } skills)
            skills.Object.Layer = (int)Layer.PrincessAndPet;
        return avatar.Get<QorPrincessBattleController2>();
    }

    /// <summary>The called unit takes the place of the next one, which goes back into the line.</summary>
    public void SetPrincessOrderUnit(QorPlayerBattleController2? princessOrderUnit)
    {
        if (princessOrderUnit.Alive() is not { } called)
            return;
        Choice.Close();
        ShiftMarchPlayer();
        nowShotPlayer.Alive()?.SetNowMode(CharaMode.RouletteWait);
        Field.Shooter = called;
        called.SetNowMode(CharaMode.Set);
        called.NotifySummonedByPrincessOrder();
    }

    void CancelPrincessOrder()
    {
        if (nowShotPlayer.Alive() is { } called)
        {
            called.AbsoluteResetAllSkillBuff();
            called.ResetRigidbodyVelocity(true);
            if (called.myAvatar.Alive() is { } avatar)
                QorAvatarManager.Instance.Alive()?.RecycleAvatar(avatar);
        }
        Field.Shooter = null;
        m_SkipAddKickCount = true;
        princessUnit.Alive()?.EndPrincessOrder();
    }

    IEnumerator FadeOutAndDeletePrincessOrderUnit()
    {
        if (nowShotPlayer.Alive() is { } called)
        {
            var time = princessUnit.Alive()?.m_FadeOutTimeForPrincessOrderUnit ?? 1;
            called.SetAlphaAnimation(0, time, false);
            yield return Wait.Seconds(time);
        }
        else if (!IsPrincessOrder)
        {
            yield break;
        }
        // Also when the summoned unit is gone: no other unit can be selected while the order runs.
        CancelPrincessOrder();
    }

    /// <param name="dispTime">Seconds; 0 for one that stays.</param>
    SceneObject? createPrincessEffectModel(bool win, float dispTime)
    {
        if ((win ? princessYoroPrefab : princessPunPrefab).Alive() is not { } template || princessUnit.Alive() is not { } princess)
            return null;
        var effect = Instantiate(template, battleObjectsNode);
        effect.Transform.Position = princess.Transform.Position + (win ? gladEffectOffset : angryEffectOffset);
        effect.Transform.LocalRotation = Quaternion.Identity;
        effect.Transform.LocalScale = Vector3.One;
        if (dispTime > 0)
            Destroy(effect, dispTime);
        return effect;
    }
}
