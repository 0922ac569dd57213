/*
 * Shows a unit's buffs as a row of icons right of the bar. InitRightSide takes over pictures from
 * the settings, UpdateRightSideIcon matches the icons with the unit's current buffs, and
 * LayOutRightSide moves those shown together without gaps. The order of rightSideIcons is also the
 * order in the row, and two places in it are looked up by fixed index, so entries can't be moved
 * freely.
 */
namespace Vantoria.Game.Battle.Hud.Life;

// The row of effects right of the bar.
public partial class QorBattleHpAnimation
{
    // Indices of the signs for weakened attack and defence in the list; signs for one turn use the same places.
    const int AttackDownPlace = 10, DefenceDownPlace = 11;

    public Transform? rightSideIconRoot;
    public Vector3 rightSideIconIntervalPosition;
    public List<RightSideIcon> rightSideIcons = [];

    public Sprite? GetBuffIconSprite(BuffType buffType)
    {
        foreach (var icon in rightSideIcons)
        {
            if (icon.m_BuffType == buffType)
                return icon.m_IconSprite;
        }
        return null;
    }

    public void UpdateRightSideIcon(List<QorBuff2>? buffs, QorBuffIconData? buffIconData)
    {
        if (buffs == null)
            return;
        foreach (var icon in rightSideIcons)
            UpdateIcon(icon, buffs, buffIconData);
        LayOutRightSide();
    }

    void InitRightSide(QorBuffIconData? buffIconData)
    {
        foreach (var icon in rightSideIcons)
        {
            icon.Init();
            foreach (var setting in buffIconData.Alive()?.buffSettingList ?? [])
            {
                // Atlas and name change together, since a picture is found by its name within its
                // atlas. If several settings name the same buff, the last one wins.
                if (setting.targetBuff == icon.m_BuffType && setting.GetOverwriteSplite() is { } other && icon.m_IconSprite != null)
                    (icon.m_IconSprite.Atlas, icon.m_IconSprite.SpriteName) = (other.Atlas, other.SpriteName);
            }
        }
    }

    void UpdateIcon(RightSideIcon icon, List<QorBuff2> buffs, QorBuffIconData? buffIconData)
    {
        var buff = RightSideIcon.Find(buffs, icon.m_BuffType);
        if (buff != null)
        {
            foreach (var setting in buffIconData.Alive()?.buffSettingList ?? [])
            {
                if (setting.targetBuff != icon.m_BuffType)
                    continue;
                // The first setting for this buff decides. If it is not meant for the bar, the
                // icon goes although the unit has the buff.
                if (!setting.isShowHpBar)
                {
                    icon.Hide(false);
                    return;
                }
                break;
            }
        }
        else
        {
            // Without a buff of its own type the icon may still stand for an overlapping one that
            // the manager finds.
            buff = QorBattleManager.Instance.Alive()?.CheckOverlapBuffTYpe(icon.m_BuffType, buffs);
        }
        if (buff != null)
            icon.Update(buff, buffs, m_attachBC);
        else
            icon.Hide(true);
    }

    void LayOutRightSide()
    {
        var taken = 0;
        foreach (var icon in rightSideIcons)
        {
            if (icon.m_IconObject == null || !icon.m_IconObject.ActiveSelf || SharesPlace(icon.m_BuffType))
                continue;
            // Icons that are skipped above don't count, so the third one placed gets two
            // intervals.
            icon.SetLocalPosition(taken++ * rightSideIconIntervalPosition);
        }
    }

    /// <summary>
    /// While the sign at the given index is shown, these icons take no place of their own and keep
    /// their position; otherwise they line up like the others.
    /// </summary>
    bool SharesPlace(BuffType type) => type switch
    {
        BuffType.AttackDownOneTurn or BuffType.AttackDownUnlimitOneTurn => IsShown(AttackDownPlace),
        BuffType.DefenceDownOneTurn or BuffType.PursuitZeroDefence or BuffType.DefenceDownUnlimitOneTurn => IsShown(DefenceDownPlace),
        _ => false,
    };

    bool IsShown(int place) => place < rightSideIcons.Count && rightSideIcons[place].m_IconObject.Alive() is { ActiveSelf: true };
}
