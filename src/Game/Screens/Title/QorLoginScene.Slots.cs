using System.Globalization;

namespace Vantoria.Game.Screens.Title;

// The save slots and the server's data about them.
public partial class QorLoginScene
{
    const int EmptyText = 2001004, DeleteText = 20000169, DeletedText = 20000164;

    /// <summary>Names of the slot buttons begin with it, the slot's number follows.</summary>
    const string SlotButton = "Button", DeleteButton = "Delete";

    public Label[] SLotName = [], NoDataName = [];
    public Sprite[] SlotUI = [];
    public ImageButton[] SlotImageButton = [];

    /// <summary>Seen only on a record that is in use: its star, and what deletes it.</summary>
    public SceneObject[] SlotStarObj = [], DeleteButtons = [];

    public BoxCollider[] Button = [];

    /// <summary>The server holds no character for the slot any more: it gets a new name, or is registered anew.</summary>
    internal readonly bool[] DeleateLogin = new bool[QorUserData.SLOTS], DataResetFlg = new bool[QorUserData.SLOTS];

    static readonly Vector3 SlotScale = new(630, 140, 1), NoSlotScale = new(590, 140, 1);

    /// <summary>The server has named the players of the slots.</summary>
    bool areSlotsKnown;

    public void TapSlotButton(SceneObject gameObject)
    {
        if (StopAllTap || SceneMove)
            return;
        QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.Yes, 1, 1);
        OpenSlot(gameObject);
    }

    void OpenSlot(SceneObject gameObject)
    {
        // An unknown slot looks like an empty one: a new player there would cost the old one his battle.
        if (!areSlotsKnown)
        {
            StopAllTap = true;
            CheckSlot();
            return;
        }
        SceneMove = true;
        SlotIndex = SlotOf(gameObject, SlotButton);
        if (SLotName[SlotIndex].Text != "")
        {
            StopAllTap = true;
            StartLogin(SlotIndex, false);
            return;
        }
        QorBattleResume.Instance.Init();
        QorBattleResume.Instance.Delete(SlotIndex);
        StartRegist(SlotIndex);
    }

    public void TapDeleteButton(SceneObject button) => TapDeleateButton(SlotOf(button, DeleteButton));

    public void TapDeleateButton(int index)
    {
        if (StopAllTap || SceneMove || SLotName[index].Text == "")
            return;
        StopAllTap = SceneMove = true;
        PopUps.CreateDialog(DialogType.DELETE_CHECK, answer =>
        {
            PopUps.RemoveDialog();
            if (answer != CallBackType.YES)
            {
                Unlock();
                return;
            }
            User.SelectSlot = index;
            Server.Login(DeleateLoginCallBack, index);
        }, DeleteText, null, out var dialog);
        if (dialog.Alive()?.Transform.FindBelow("Text")?.Object.Get<Label>() is { } question)
            question.Text = Tables.GetText(DeleteText).Put("%s", SLotName[index].Text);
    }

    void CreateUIID()
    {
        var id = Rules.CreateUIID();
        if (id == "")
        {
            PopUps.CreateDialog(DialogType.OK, _ => Quit(), NoInstallId, null);
            return;
        }
        User.CreateLoginIDs(id);
        CheckSlot();
    }

    void CheckSlot() => Server.SlotCheck(SlotCheckCallBack);

    void SlotCheckCallBack(ErrorCode eCode)
    {
        var isFirstAnswer = !areSlotsKnown;
        areSlotsKnown = eCode == ErrorCode.s_OK;
        for (var slot = 0; slot < QorUserData.SLOTS; slot++)
        {
            var name = areSlotsKnown ? User.getUserName(slot) : "";
            DataResetFlg[slot] = name != "" && !User.IsAnableUserData(slot);
            SLotName[slot].Text = DataResetFlg[slot] ? "" : name;
            SetSlotUI(slot);
        }
        PopUps.DrawWaitCircle(false);
        Unlock();
        QorFadeSingleton.Instance.FadeIn(Run.FadeTime);
        // Without records the first slot opens at once; a player with a record to take over can go back to the list.
        if (isFirstAnswer && areSlotsKnown && SLotName.All(name => name.Text == "") && !DataResetFlg.Contains(true))
            OpenSlot(Button[0].Object);
    }

    void SetSlotUI(int index)
    {
        var isUsed = SLotName[index].Text != "";
        SlotUI[index].SpriteName = SlotImageButton[index].NormalSprite = isUsed ? "bt_dataslot01_1_a" : "bt_dataslot01_1_c";
        SlotUI[index].Transform.LocalScale = isUsed ? SlotScale : NoSlotScale;
        NoDataName[index].Text = isUsed ? "" : Tables.GetText(EmptyText);
        SlotStarObj[index].SetActive(isUsed);
        DeleteButtons[index].SetActive(isUsed);
    }

    void SetColliderEnabled(bool enabled)
    {
        foreach (var slot in Button)
            slot.Enabled = enabled;
    }

    static int SlotOf(SceneObject button, string prefix) => int.Parse(button.Name.Replace(prefix, ""), CultureInfo.InvariantCulture) - 1;

    void DeleateLoginCallBack(ErrorCode eCode)
    {
        if (eCode == ErrorCode.s_OK)
            Server.UserDelete(DeleateCallBack);
        else
            Unlock();
    }

    void DeleateCallBack(ErrorCode eCode)
    {
        if (eCode != ErrorCode.s_OK)
        {
            Unlock();
            return;
        }
        QorBattleResume.Instance.Delete(User.SelectSlot);
        User.DeleteCharacterData();
        PopUps.CreateDialog(DialogType.OK, _ =>
        {
            PopUps.RemoveDialog();
            CheckSlot();
        }, DeletedText, null);
    }

    static void Quit()
    {
        PopUps.RemoveDialog();
        App.Quit();
    }
}
