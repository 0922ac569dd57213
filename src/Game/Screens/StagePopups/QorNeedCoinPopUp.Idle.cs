namespace Vantoria.Game.Screens.StagePopups;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorNeedCoinPopUp
{
    public void SetNeedNum(int num)
    {
        if (num >= 0)
            NeedLabel.Text = $"{num:#,0}";
    }

    public void SetInfoTextID(int text_id)
    {
        if (text_id >= 0)
            InfoLabel.Text = Tables.GetText(text_id);
    }

    public bool CheckPlayerTransWeapon(int category) => QorStageSelectBattle.CheckPlayerTransWeapon(category);
}
