#pragma once
#include "shell/windows/vcview.h"
#include <QIcon>
#include <QMainWindow>
#include <QPointer>

class VCProcesador;

// Base of what the client's main window shows as tabs, sub-windows or one at a time: with toolbars and docks of its own.
class VCViewDezAzodaz : public QMainWindow, public VCView
{
    Q_OBJECT
public:
    explicit VCViewDezAzodaz(QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

    virtual VCProcesador *GetProcesadorActivo() = 0;
    virtual VCProcesador *GetProcesadorInterno() = 0;
    virtual void Create_JS_VMdiView() = 0;               // sets m_pVMdiView
    virtual void SetStyleHints() {}                      // of the frame it has just been put into

    QObject *Get_JS_VMdiView();                          // what scripts see of it; made when first asked for
    Q_INVOKABLE int type() const { return m_nTipo; }

    int m_nTipo = 0;                                     // set by the deriving class
    QString m_szTitulo;
    QIcon m_icono;
    QObject *m_pVMdiView = nullptr;

protected:
    void showEvent(QShowEvent *pEvento) override;

private:
    QPointer<QWidget> m_pLista;                          // had the keyboard last, or one of its cells
};
