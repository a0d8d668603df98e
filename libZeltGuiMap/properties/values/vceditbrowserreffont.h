#pragma once
#include "model/values/vcfont.h"
#include "shell/browsers/vlineeditbrowser.h"
#include <array>

class QActionGroup;
class QLabel;
class VCMapCaja;

// A font chosen from a menu: the system's with some flags, a fixed one, or one that a box defines. editingFinished tells of
// each change.
class VCEditBrowserRefFont : public VLineEditBrowser
{
    Q_OBJECT
public:
    VCEditBrowserRefFont(QWidget *pParent, VCMapCaja const *pCaja);      // without a box no defined fonts are offered

    void SetFont(VCFont const &font);
    VCFont const &GetFont() const { return m_font; }
    void onPressBrowser() override;

private slots:
    void OnMenu(QAction *pAction);
    void OnSubmenuSistema(QAction *pAction);
    void OnFuentePersonalizada();

private:
    // The first four are bold as bit 0 and italic as bit 1.
    enum EEntrada { eNormal, eNegrita, eCursiva, eNegritaCursiva, eTachado, eSubrayado, eTamanoNormal, eAumentar, eReducir, eEntradas };

    void CreateActionsAndMenu(VCMapCaja const *pCaja);
    QMenu *CreaMenuSistema();
    QIcon GetIconoFuente(QFont font) const;
    void Elige(VCFont const &font);

    VCFont m_font;
    QLabel *m_pMuestra;
    QActionGroup *m_pGrupo;                                  // of the main menu; a defined font's data is its key
    QAction *m_pSistema;
    QAction *m_pPersonalizada;
    std::array<QAction *, eEntradas> m_apEntradas;
};
