using System.Collections;

namespace Vantoria.Game.Screens.Casino.Show;

/// <summary>Oriane and the guest beside the reels. Each win rings in his ears, until he has had enough and goes.</summary>
public class QorCasinoSlotDefeatGUI : Component
{
    const string Models = "mst_casino_enemy_model";

    const int LevelText = 2021214;

    public RoomFigure Princess;
    public HouseGuest Guest;
    public Label labelEnemyName, labelEnemyLv;
    public Slider fillEnemyHp;

    /// <summary>Out of the door, and in again.</summary>
    public PositionTween Door;

    static QorCasinoSlotData Slot => Run.casinoInfo.casinoSlotData;

    /// <summary>Shows the princess and loads the guest that the server has chosen.</summary>
    public IEnumerator WaitGuest()
    {
        Princess.ShowPrincess(User.UsePrincessAppearance ? User.PrincessAppearanceDress : User.GetPrincessItemId(), 0);
        var asset = Tables.GetStringFromLabel(Models, Slot.enemyId, "asset_path");
        if (!string.IsNullOrEmpty(asset))
            yield return StartRoutine(Guest.WaitShow(asset));
        Slot.UpdateDefeatInfo();
        RefreshUI();
    }

    public void RefreshUI()
    {
        labelEnemyName.Text = Tables.GetText(Tables.GetIntFromLabel(Models, Slot.enemyId, "name"));
        labelEnemyLv.Text = Tables.GetText(LevelText).Replace("%d", Slot.enemyLv.ToString());
        SetEnemyHpBar(Slot.enemyHp);
    }

    public void SetEnemyHpBar(int left) => fillEnemyHp.Value = Slot.enemyMaxHp < 1 ? 0 : (float)Math.Max(left, 0) / Slot.enemyMaxHp;

    public void Await()
    {
        Princess.Play("charge");
        Guest.Play("yawn");
    }

    public void Hit()
    {
        Princess.Play("win");
        Guest.Play("hurt");
    }

    public void Rest()
    {
        Princess.Rest();
        Guest.Rest();
    }

    /// <summary>He goes, and comes again with better nerves; or another one comes.</summary>
    public IEnumerator Defeat()
    {
        const float time = 0.7f;
        Princess.Play("win");
        Guest.Play("hop", WrapMode.Loop);
        Door.Play();
        yield return Wait.Seconds(time);
        Door.Play(forward: false);
        yield return Wait.Seconds(time);
        Rest();
    }
}
