#pragma once
#include "model/emitipomapobjeto.h"
#include <QObject>

class VCIdentificadorPrimario;
class VCIdentificadorRef;
class VCMapObjeto;

// The registry of loaded boxes, one for the process.
class VCMapEstibador : public QObject
{
    Q_OBJECT
public:
    VCMapObjeto *GetObjeto(EMITipoMapObjeto, VCIdentificadorRef const &) const;     // null when it isn't loaded
    void OnObjetoDeleted(VCMapObjeto *);
    bool OnChangeIDMapObjeto(VCMapObjeto *, VCIdentificadorPrimario const &nuevo);

signals:
    void signalObjetoDeleted(VCMapObjeto *pMODeleted);
};

VCMapEstibador *GetEstibador();
