/*
 * Shows a trait's name and explanation, and lets the row pulse while the trait is new. Show sets
 * the texts and the flag, which FrameStep then reads in each frame.
 */
namespace Vantoria.Game.Screens.Party.PlusOne;

/// <summary>A trait with its explanation.</summary>
public class QorCharacteristicPopupListItem : Component
{
    const string Details = "characteristic_details_datas";

    /// <summary>Seconds from pulse to pulse, and how large a new one gets.</summary>
    const float Pulse = 1.5f, Larger = 0.025f;

    public Label TraitName, txtCtrlBonusName;
    public Sprite windowBgNew;

    bool isNew;

    internal void Show(int trait, bool isNew)
    {
        this.isNew = windowBgNew.Enabled = isNew;
        // A row that was swollen when last shown would otherwise keep that size, as FrameStep
        // leaves old traits alone.
        Transform.LocalScale = Vector3.One;
        TraitName.Text = Tables.GetText(Tables.GetIntFromLabel(Details, trait, "name_text"));
        txtCtrlBonusName.Text = Tables.GetText(Tables.GetIntFromLabel(Details, trait, "info_text"));
    }

    protected override void FrameStep()
    {
        if (!isNew)
            return;
        // Just the upper half of the wave counts: size 1.025 after 0.375 seconds, 1 again at 0.75,
        // then rest until 1.5.
        var size = 1 + Larger * Math.Max(MathF.Sin(Time.Now / Pulse * MathF.Tau), 0);
        Transform.LocalScale = new(size, size, 1);
    }
}
