/*
 * Shows one card for one or several level-ups at once. startCutIn sums the table's gains into
 * AddAtk and AddHp and shows them on top of Counted, the running totals shared with the master
 * cards. TakeGain later hands out the same sums for the stars.
 */
namespace Vantoria.Game.Battle.Results;

/// <summary>The player has reached a new level.</summary>
public class QorBattleResultLevelUpController : ResultCutIn
{
    const string Levels = "levelups";

    public Label attackLabel, hpLabel, levelLabel;

    /// <summary>The stars set out from them.</summary>
    public QorResultIcon? attackIcon, hpIcon;

    int AddAtk { get; set; }

    public int AddHp { get; set; }

    public void startCutIn(int nowLevel, ClosedCutInDelegate? message, int addLevel)
    {
        ShowCharacter();
        var (attack, hp) = Counted;
        var isReborn = QorGenericFunction.Instance.CheckTransmigrationItem(User.CharaInfo?.weaponItemId ?? 0);
        (AddAtk, AddHp) = (0, 0);
        // A level's row holds the gain for leaving it, so the level reached is not read: from 10
        // with addLevel 3, rows 10, 11 and 12 are summed and the label ends at Lv 13.
        for (var level = nowLevel; level < nowLevel + addLevel; level++)
        {
            AddAtk += Tables.GetIntFromLabel(Levels, level, isReborn ? "t_add_atk" : "add_atk_0");
            AddHp += Tables.GetIntFromLabel(Levels, level, isReborn ? "t_add_hp" : "add_hp_0");
        }
        // Raised before the stars set out, so that the next card starts from the new totals.
        Counted = (attack + AddAtk, hp + AddHp);

        levelLabel.Text = $"Lv {nowLevel} ⇒ Lv {nowLevel + addLevel}";
        attackLabel.Text = Gain(attack, AddAtk);
        hpLabel.Text = Gain(hp, AddHp);
        var x = LeftOf(attackLabel.Text, hpLabel.Text);
        MoveTo(attackIcon, x, null);
        MoveTo(hpIcon, x, null);
        Open(message);
    }

    protected override void SendStars()
    {
        isAnimeStarAttack = attackIcon.Alive() != null;
        isAnimeStarHp = hpIcon.Alive() != null;
        SendStar(attackIcon, targetAttack, nameof(EndStarAttack));
        SendStar(hpIcon, targetHp, nameof(EndStarHp));
    }

    protected override int TakeGain(bool isAttack) => isAttack ? AddAtk : AddHp;
}
