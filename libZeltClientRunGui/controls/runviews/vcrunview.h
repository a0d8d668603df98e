#pragma once
#include "shell/windows/vcview.h"
#include <QMainWindow>

// Base of the windows that show the records of a table as they are, without an object of the application.
class VCRunView : public QMainWindow, public VCView
{
    Q_OBJECT
public:
    enum ETipo { eTabladir, eMaestroHistorico, eCasillero, eCoverFlow };
    explicit VCRunView(QWidget *pParent = nullptr, Qt::WindowFlags flags = {}) : QMainWindow(pParent, flags) {}

    virtual void Refrescar() = 0;
    virtual bool TerminaEdicion() { return true; }        // before it is closed: writes the row being edited. False: it stays open
    void OnUpdateView(VCView *, int, void *, void *, void *, void *, void *, void *) override {}     // their boxes don't change

    ETipo m_eTipo = eTabladir;
};
