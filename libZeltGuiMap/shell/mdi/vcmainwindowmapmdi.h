#pragma once
#include "shell/vcmainwindowmap.h"

class QComboBox;
class QFrame;
class QListWidget;
class QStackedWidget;
class QVBoxLayout;
class VCTabWidgetWidthMenuContext;

// The main window of the development environment: any widgets as views, in tabs or in a stack beside a selector. The program
// chooses one form, once; until then the operations on views do nothing.
class VCMainWindowMapMDI : public VCMainWindowMap
{
    Q_OBJECT
public:
    enum EOpcionMDI : unsigned short {
        eCerrarConTeclas = 0x0001,
        eIzquierda = 0x0010, eAbajo = 0x0020, eDerecha = eIzquierda | eAbajo,    // where the tabs or the selector stand
        eTriangulares = 0x0100, eSinBotonCerrar = 0x0200
    };
    enum EModoStacked { eCombo, eLista, eIconos };       // any other: no selector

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

    // The window takes the view over, and it becomes the current one. Answers its index, or -1.
    int AddVistaMDI(QWidget *pVista, QIcon const &icon, QString const &szTexto, QString const &szToolTip = QString());
    void MDICreateVistaWeb(QUrl const &url, QString const &szTitulo, bool bToolBar, bool bSegundo);      // the flags of VCWebView
    void ModificaVistaMDI(QWidget *pVista, QIcon const &icon, QString const &szTexto);
    void SetCurrentVistaMDI(QWidget *pVista);
    void RemoveVistaMDI(int nIndex);                     // these two give the view back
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
    virtual bool onPreCloseVistaMDI(int) { return true; }                    // false keeps the view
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

    int m_nSpacingMDI = 0;                               // the list's own
};
