/*
 * Show reads the enemy's row column by column through Value, which gives 0 for an empty place.
 * Such a place therefore takes the same path as an enemy and ends without picture, attribute or
 * ability icons.
 */
namespace Vantoria.Game.Screens.StagePopups.Hunts;

/// <summary>A hunted enemy on paper: its picture, its level, and its abilities.</summary>
public class SubjugationEnemyUI : Component
{
    const string Foes = "mst_subjugation_enemys";

    public Sprite EnemyIcon, ZokuseiIcon;
    public Sprite[] AbilityIcon = [];
    public Label EnemyName, Level;

    /// <param name="foe">0 for an empty place.</param>
    internal void Show(int foe, int level)
    {
        Level.Text = level.ToString();
        EnemyName.Text = Tables.GetText(Value(foe, "enemyname_text_id"));
        // The picture stays off without a positive number, without the icon manager, or when
        // ApplyIcon doesn't report success.
        EnemyIcon.Enabled = Value(foe, "enemyicon") is > 0 and var picture
            && QorSubjugationIconManager.Instance.Alive()?.ApplyIcon(EnemyIcon, picture) == true;
        var attribute = Value(foe, "attribute");
        ZokuseiIcon.Enabled = attribute > 0;
        if (attribute > 0)
            ZokuseiIcon.SpriteName = Run.zIcon(attribute);
        for (var i = 0; i < AbilityIcon.Length; i++)
        {
            // Columns count from 1 and icons from 0, so AbilityIcon[0] shows ability_1.
            var ability = Value(foe, "ability_" + (i + 1));
            AbilityIcon[i].Enabled = ability > 0;
            if (ability > 0)
                AbilityIcon[i].SpriteName = Run.SubjugationEnemyAbilitIcon[ability];
        }
    }

    static int Value(int foe, string column) => foe > 0 ? Tables.GetIntFromLabel(Foes, foe, column) : 0;
}
