#pragma once
#include "records/caches/vcthreadcontrolclient.h"
#include "vcclientapplication.h"
#include <memory>

class VCMainSucursalRunApp;
class VCVentanaCliente;
struct VCDestino;

// The client program, from start to end. Created after Qt's application object. The steps
// are in the tables of vccliente.cpp.
class VCCliente
{
public:
    static void PreparaProceso();                         // called before Qt's application object is created
    VCCliente();
    ~VCCliente();

    bool Abre(VCDestino const &destino);                  // opens the application and its window; false: failed or refused
    void Cierra();                                        // closes without asking the views

    VCClientApplication m_app;
    bool m_bDepurar;                                      // true: processes and scripts stop at their break points
    VCMainSucursalRunApp *m_pRaiz = nullptr;              // owned by the branch registry
    bool m_bRechazada = false;                            // true: a handler of the application's frame has refused to start
    std::unique_ptr<VCVentanaCliente> m_pVentana;
    std::unique_ptr<VCThreadControlClient> m_pControl;
};
