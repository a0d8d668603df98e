#pragma once
#include "shell/windows/vcview.h"
#include <QIcon>
#include <QMainWindow>
#include <QPointer>

class VCProcesador;

// Base of the views in the client's main window, which shows them in tabs, in sub-windows or one at a time.
// Each view can have its own toolbars and docks.
class VCViewDezAzodaz : public QMainWindow, public VCView
{
    Q_OBJECT
public:
    explicit VCViewDezAzodaz(QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

    virtual VCProcesador *GetProcesadorActivo() = 0;
    virtual VCProcesador *GetProcesadorInterno() = 0;
    virtual void Create_JS_VMdiView() = 0;               // sets m_pVMdiView
    virtual void SetStyleHints() {}                      // called after the view was put into an MDI sub-window

    QObject *Get_JS_VMdiView();                          // the view's object for scripts; created on first use
    Q_INVOKABLE int type() const { return m_nTipo; }

    int m_nTipo = 0;                                     // set by the derived class
    QString m_szTitulo;
    QIcon m_icono;
    QObject *m_pVMdiView = nullptr;

protected:
    void showEvent(QShowEvent *pEvento) override;

private:
    QPointer<QWidget> m_pLista;                          // list that had the focus last, itself or in a cell
};
