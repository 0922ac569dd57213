/*
 * Routes the player's input to the objects that act on it. Window buttons arrive as a BattleMenu
 * id and pass through one switch, whose guards ask the pause menu, the battle state or the clear
 * window. Touches on the screen pass through a second switch on battleState, which cuts short the
 * scene of that state. A ray cast tells whether a touch met a widget, and a shared helper covers
 * the screen while a skill window is open.
 */
namespace Vantoria.Game.Battle.Manager;

// What the player touches, other than a unit: the buttons of all windows, or a scene that is to end sooner.
public partial class QorBattleManager
{
    /// <summary>Executes a button of the battle's windows.</summary>
    public void NortifyMenuButton(BattleMenu id, int data)
    {
        // There is no default, so an id without a matching case, or whose guards all fail, is
        // dropped silently. Only PrincessSkillWindowOpen reads data.
        switch (id)
        {
            case BattleMenu.OverContinue: Defeat.AskForTicket(); break;
            case BattleMenu.ContinueOk: StartRoutine(Defeat.ContinueForRedTicket()); break;
            case BattleMenu.OverRetry: Exit.Retry(); break;
            case BattleMenu.OverWorld: Defeat.Leave(); break;
            case BattleMenu.ContinueTicketOk: StartRoutine(Defeat.ContinueForContinueTicket()); break;
            case BattleMenu.ContinueCancel: Defeat.TakeBackWish(); break;
            case BattleMenu.ContinueBuy: battleContinueGUI.Alive()?.OpenTicketShop(); break;
            case BattleMenu.ContinueBuyCancel: Defeat.LeaveTicketShop(); break;

            case BattleMenu.Pause: PauseMenu.Open(); break;
            // Shares the body of the next label. With the battle already won below the menu, retry
            // and world only resume; this label must stay above the plain MenuRetry and MenuWorld
            // cases, which would otherwise take those ids first.
            case BattleMenu.MenuResume when PauseMenu.IsReady:
            case BattleMenu.MenuRetry or BattleMenu.MenuWorld when PauseMenu.IsReady && PauseMenu.IsWonBelow:
                PauseMenu.Resume();
                break;
            case BattleMenu.MenuHelp when battleState != BattleState.None: PauseMenu.OpenHelp(); break;
            case BattleMenu.MenuHelpBack: PauseMenu.CloseHelp(); break;
            case BattleMenu.MenuRetry when PauseMenu.IsReady: PauseMenu.Retry(); break;
            case BattleMenu.MenuWorld when PauseMenu.IsReady: PauseMenu.GiveUp(); break;

            // A missing clear window gives null, and null != true holds, so the button still
            // leaves; only a window whose drop increase is open holds it back.
            case BattleMenu.ClearNext when battleClearGUI.Alive()?.DropIncreaseOpenFlag != true: Victory.Windows.Leave(); break;
            case BattleMenu.ScoreNext: Victory.Windows.LeaveScore(); break;
            case BattleMenu.DamageTrialNext: Victory.Windows.GoToResult(battleDamageTrialGUI); break;
            case BattleMenu.MvpBounusNext: Victory.Windows.GoToResult(null); break;

            case BattleMenu.ExBossOk: WaveChoice.AcceptExtraWave(); break;
            case BattleMenu.ExBossCancel: WaveChoice.DeclineExtraWave(); break;
            case BattleMenu.PayExOk: WaveChoice.Pay(BattleTickets.Payment.RedTickets); break;
            case BattleMenu.PayExContinueOk: WaveChoice.Pay(BattleTickets.Payment.ContinueTickets); break;
            case BattleMenu.PayExCancel: WaveChoice.DeclinePaidWave(); break;
            case BattleMenu.PayExBuySetup: WaveChoice.OpenTicketShop(); break;
            case BattleMenu.PayExBuy or BattleMenu.DropIncreaseBuy: battleContinueGUI.Alive()?.OpenTicketShopEx(); break;
            case BattleMenu.PayExBuyCancel: battleContinueGUI.Alive()?.CloseTicketShopEx(); break;
            case BattleMenu.PayExBuyCancelSetup: WaveChoice.LeaveTicketShop(); break;

            case BattleMenu.PrincessSkillWindowOpen:
                // The assignment stores the flag and passes the same value on, so the cover is in
                // place before the window opens.
                CoverForSkillWindow(princessSkillWindowFlag = true);
                battlePrincessSkillGUIWindow.Alive()?.Open(data);
                break;
            case BattleMenu.PrincessSkillWindowClose: CoverForSkillWindow(princessSkillWindowFlag = false); break;
            case BattleMenu.NpcSkillWindowOpen:
                CoverForSkillWindow(npcSkillWindowFlag = true);
                battleNpcSkillGUIWindow.Alive()?.Open();
                break;
            case BattleMenu.NpcSkillWindowClose: CoverForSkillWindow(npcSkillWindowFlag = false); break;

            case BattleMenu.DropIncreaseOpen: battleClearGUI.Alive()?.OpenDropIncerease(User.getTicket(true)); break;
            case BattleMenu.DropIncreaseBack: battleClearGUI.Alive()?.CloseDropIncerease(); break;
            case BattleMenu.DropIncreaseTicketOk: StartRoutine(Victory.Windows.PayForMoreDrops()); break;
            case BattleMenu.DropIncreaseBuyCancel: battleContinueGUI.Alive()?.CloseTicketShopSp(); break;
            // Hides the shop first, then lets the clear window react to the cancelled purchase.
            case BattleMenu.DropIncreaseBuyCancelSetup:
                battleContinueGUI.Alive()?.ShowWindow(false);
                battleClearGUI.Alive()?.ticketShopCancel();
                break;
        }
    }

    /// <summary>A touch cuts the scenes short that tell it to.</summary>
    void inputTouchDownEvent(Vector2 pos)
    {
        switch (battleState)
        {
            // A touch that meets a widget does not cut the entrance short; the other states do not
            // look at what lies under the finger.
            case BattleState.Enter when Hit2DGUI(pos) is null:
                Entrance.CutShort();
                break;
            case BattleState.Win:
                Victory.Touch();
                break;
            case BattleState.WinGUI:
                Victory.Windows.Touch();
                break;
            case BattleState.LoseToWorld:
                Defeat.Touch();
                break;
            case BattleState.NextWave:
                WaveChange.Journey.CutShort();
                break;
        }
    }

    /// <summary>The widget under a point of the screen.</summary>
    public Collider? Hit2DGUI(Vector2 pos)
    {
        // Without a running main camera the answer is null, the same as for a touch that meets no
        // widget.
        if (Camera.Main is not { Running: true } camera)
            return null;
        // The ray starts on the near plane under the touch and runs along the camera's view. The
        // mask has a single bit, so only colliders on UI2D can be hit: a layer numbered 5 would
        // give 1 << 5 = 32.
        var from = camera.ScreenToWorld(new(pos, camera.Near));
        return PhysicsWorld.RayCast(from, camera.Transform.Forward, out var hit, mask: 1 << (int)Layer.UI2D) ? hit.Collider : null;
    }

    /// <summary>Nothing but the window can be touched while it tells of a skill.</summary>
    void CoverForSkillWindow(bool sw)
    {
        // With sw true the mask is shown and Choice.IsFree turns false; the window's close button
        // has to arrive to undo both.
        dispMask(sw);
        Choice.IsFree = !sw;
    }
}
