#pragma once
#include "shell/windows/vcview.h"
#include <QMainWindow>

// Base of the windows that show records of a table directly, without a map object for the view.
class VCRunView : public QMainWindow, public VCView
{
    Q_OBJECT
public:
    enum ETipo { eTabladir, eMaestroHistorico, eCasillero, eCoverFlow };
    explicit VCRunView(QWidget *pParent = nullptr, Qt::WindowFlags flags = {}) : QMainWindow(pParent, flags) {}

    virtual void Refrescar() = 0;
    // Called before the window is closed: writes the edited row. False: the window must stay open.
    virtual bool TerminaEdicion() { return true; }
    void OnUpdateView(VCView *, int, void *, void *, void *, void *, void *, void *) override {}     // boxes don't change here

    ETipo m_eTipo = eTabladir;
};
