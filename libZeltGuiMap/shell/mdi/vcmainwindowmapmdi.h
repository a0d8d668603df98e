#pragma once
#include "shell/vcmainwindowmap.h"

class QComboBox;
class QFrame;
class QListWidget;
class QStackedWidget;
class QVBoxLayout;
class VCTabWidgetWidthMenuContext;

// Base of the development environment's main window. Its views can be any widgets, in tabs or in a stack with a selector.
// The program calls createTabMDI() or createStackedMDI() once. Before that, the functions for views do nothing.
class VCMainWindowMapMDI : public VCMainWindowMap
{
    Q_OBJECT
public:
    enum EOpcionMDI : unsigned short {
        eCerrarConTeclas = 0x0001,
        eIzquierda = 0x0010, eAbajo = 0x0020, eDerecha = eIzquierda | eAbajo,    // side of the tabs or the selector
        eTriangulares = 0x0100, eSinBotonCerrar = 0x0200
    };
    enum EModoStacked { eCombo, eLista, eIconos };       // any other value: no selector

    explicit VCMainWindowMapMDI(QString const &szNombre, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

    void createTabMDI(unsigned short nOpciones);
    void createStackedMDI(int nModo, unsigned short nOpciones);
    void setFontMDI(QFont const &fuente);
    void setIconSizeMDI(QSize const &size);
    void setSpacingMDI(int nEspacio);

    int GetNumeroVistasMDI() const;
    int GetCurrentIndexMDI() const;
    bool hasFocusMDI() const;
    QWidget *GetCurrentVistaMDI() const { return GetVistaMDI(GetCurrentIndexMDI()); }
    QWidget *GetVistaMDI(int nIndex) const;
    int GetIndexOfVistaMDI(QWidget *pVista) const;

    // Takes ownership of the view, makes it current and returns its index. -1: not added, the caller still owns it.
    int AddVistaMDI(QWidget *pVista, QIcon const &icon, QString const &szTexto, QString const &szToolTip = QString());
    void MDICreateVistaWeb(QUrl const &url, QString const &szTitulo, bool bToolBar, bool bSegundo);      // see VCWebView()
    void ModificaVistaMDI(QWidget *pVista, QIcon const &icon, QString const &szTexto);
    void SetCurrentVistaMDI(QWidget *pVista);
    void RemoveVistaMDI(int nIndex);                     // these two don't delete the view
    void RemoveVistaMDI(QWidget *pVista) { RemoveVistaMDI(GetIndexOfVistaMDI(pVista)); }
    void DeleteVistaMDI(int nIndex);

public slots:
    void currentChangedTabMDI(int nNewCurrentIndex) { onChangedTabMDI(nNewCurrentIndex); }
    void nextVistaMDI();
    void prevVistaMDI();
    void closeVistaMDI() { closeVistaMDI(GetCurrentIndexMDI()); }
    void closeVistaMDI(int nIndex);
    void SetCurrentIndexMDI(int nIndex);

protected:
    virtual void onChangedTabMDI(int) {}
    virtual bool onPreCloseVistaMDI(int) { return true; }                    // false: the view stays open
    virtual void onPostCloseVistaMDI() {}

    bool m_bAddingVistaMDI = false;
    QVBoxLayout *m_pLayoutMDI;
    VCTabWidgetWidthMenuContext *m_pTabMDI = nullptr;
    QStackedWidget *m_pStackedMDI = nullptr;
    QComboBox *m_pComboMDI = nullptr;
    QFrame *m_pFrameMenuLeft = nullptr;
    QListWidget *m_pListMenuLeft = nullptr;

private:
    void InitShortcuts(unsigned short nOpciones);
    void CreateMenuLeft();
    void AddItemSelector(QIcon const &icon, QString const &szTexto);
    void RemoveItemSelector(int nIndex);
    void SigueSelector();

    int m_nSpacingMDI = 0;                               // initial spacing of the list
};
