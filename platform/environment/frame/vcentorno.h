#pragma once
#include "shell/vcapplicationmap.h"
#include <QApplication>

class VCVentanaEntorno;

// A change that reaches a box which this program does not hold throws. Here it becomes a message, not the program's end.
class VCAplicacionEntorno : public QApplication
{
public:
    using QApplication::QApplication;
    bool notify(QObject *pReceptor, QEvent *pEvento) override;
};

// The development environment from its start to its end; made after Qt's application object. It shows its window.
class VCEntorno
{
public:
    static void PreparaProceso();                        // before Qt's application object
    VCEntorno();
    ~VCEntorno();

    void AbreArgumentos();                               // the server and the solution that the command line names

    VCApplicationMap m_app;
    std::unique_ptr<VCVentanaEntorno> m_pVentana;
};
