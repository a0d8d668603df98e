#pragma once
#include "services/http/vchttprequest.h"

class QImage;
class VCCampoObjeto;
class VCMapCaja;
class VCMapObjeto;
class VCProcesador;

// A request that a box answers: …/[name_dat or name_app/]PROCESS[.pro], or PICTURE.png, .jpg, .jpeg. Processes must be
// marked as accessible from the web. What names nothing leaves the response untouched.
class VCHttpRequestKorlan : public VCHttpRequest
{
    Q_OBJECT
public:
    explicit VCHttpRequestKorlan(QObject *pPadre) : VCHttpRequest(pPadre) {}

    void Procesar(VCHttpResponse *pResponse, QString const &szUri) override;     // a null URI: its own
    // …/obj/…/…/…: for hosts that serve the pictures of records.
    virtual bool GetCampoObjetoUri(QStringList const &, VCCampoObjeto &) const { return false; }
    VCMapObjeto const *GetMapObjetoUri(QStringList const &partes) const;
    void ImageToResponse(QImage const &imagen, QStringList const &partes, VCHttpResponse *pResponse) const;
    void ProcesoToResponse(VCMapObjeto const *pProceso, VCHttpResponse *pResponse) const;

    // Set by the host, which keeps both. Without a processor no process runs.
    VCMapCaja const *m_pCaja = nullptr;
    VCProcesador *m_pProcesador = nullptr;
};
