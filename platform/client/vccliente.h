#pragma once
#include "records/caches/vcthreadcontrolclient.h"
#include "vcclientapplication.h"
#include <memory>

class VCMainSucursalRunApp;
class VCVentanaCliente;
struct VCDestino;

// The client program from its start to its end; made after Qt's application object. Its steps are the rows of vccliente.cpp.
class VCCliente
{
public:
    static void PreparaProceso();                         // before Qt's application object
    VCCliente();
    ~VCCliente();

    bool Abre(VCDestino const &destino);                  // and shows the window; false: the user has been told why not
    void Cierra();                                        // whatever the views say

    VCClientApplication m_app;
    bool m_bDepurar;                                      // processes and scripts stop at their break points
    VCMainSucursalRunApp *m_pRaiz = nullptr;              // the branch registry's
    bool m_bRechazada = false;                            // by the handler of its frame
    std::unique_ptr<VCVentanaCliente> m_pVentana;
    std::unique_ptr<VCThreadControlClient> m_pControl;
};
