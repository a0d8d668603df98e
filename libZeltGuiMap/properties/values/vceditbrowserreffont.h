#pragma once
#include "model/values/vcfont.h"
#include "shell/browsers/vlineeditbrowser.h"
#include <array>

class QActionGroup;
class QLabel;
class VCMapCaja;

// Field for a font, which the user chooses from a menu: the system font with some attributes, a fixed font, or a font that
// a box defines. Emits editingFinished after each choice.
class VCEditBrowserRefFont : public VLineEditBrowser
{
    Q_OBJECT
public:
    VCEditBrowserRefFont(QWidget *pParent, VCMapCaja const *pCaja);      // pCaja null: only system and fixed fonts

    void SetFont(VCFont const &font);
    VCFont const &GetFont() const { return m_font; }
    void onPressBrowser() override;

private slots:
    void OnMenu(QAction *pAction);
    void OnSubmenuSistema(QAction *pAction);
    void OnFuentePersonalizada();

private:
    // In the first four values, bit 0 means bold and bit 1 italic.
    enum EEntrada { eNormal, eNegrita, eCursiva, eNegritaCursiva, eTachado, eSubrayado, eTamanoNormal, eAumentar, eReducir, eEntradas };

    void CreateActionsAndMenu(VCMapCaja const *pCaja);
    QMenu *CreaMenuSistema();
    QIcon GetIconoFuente(QFont font) const;
    void Elige(VCFont const &font);

    VCFont m_font;
    QLabel *m_pMuestra;
    QActionGroup *m_pGrupo;                                  // main menu; data(): key of a font that a box defines
    QAction *m_pSistema;
    QAction *m_pPersonalizada;
    std::array<QAction *, eEntradas> m_apEntradas;
};
