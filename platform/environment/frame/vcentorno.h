#pragma once
#include "shell/vcapplicationmap.h"
#include <QApplication>

class VCVentanaEntorno;

// Changing a box that this program hasn't locked throws an exception. notify() shows a
// message instead of ending the program.
class VCAplicacionEntorno : public QApplication
{
public:
    using QApplication::QApplication;
    bool notify(QObject *pReceptor, QEvent *pEvento) override;
};

// The development environment. Create it after Qt's application object. The constructor shows the window.
class VCEntorno
{
public:
    static void PreparaProceso();                        // call it before creating Qt's application object
    VCEntorno();
    ~VCEntorno();

    void AbreArgumentos();                               // opens the server and solution of the command line

    VCApplicationMap m_app;
    std::unique_ptr<VCVentanaEntorno> m_pVentana;
};
