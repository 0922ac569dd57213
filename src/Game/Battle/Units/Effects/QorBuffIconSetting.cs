/*
 * Pairs an effect type with its visibility on the hit point bar and a replacement icon, which is
 * withheld while hidden.
 */
namespace Vantoria.Game.Battle.Units.Effects;

/// <summary>Icon of an effect.</summary>
public class QorBuffIconSetting
{
    public BuffType targetBuff;
    public bool isShowHpBar = true;
    public QorOverwriteBuffIconData? overwriteSplite;

    public BuffType TargetBuff => targetBuff;

    public bool IsShowHpBar => isShowHpBar;

    public QorOverwriteBuffIconData? GetOverwriteSplite() => isShowHpBar ? overwriteSplite.Alive() : null;
}
