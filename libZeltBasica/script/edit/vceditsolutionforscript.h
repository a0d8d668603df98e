#pragma once
#include "vceditforscript.h"

class VCMapCaja;
class VCMapObjeto;
class VCSitio;

class VCEditSolutionForScript : public VCEditForScript
{
    Q_OBJECT
public:
    VCEditSolutionForScript(VCSitio *pSitio, QObject *pParent);

public slots:
    QObject *newProjectApp(QString const &szName);
    QObject *newProjectDat(QString const &szName);

signals:
    void nuevoMapObjeto(VCMapObjeto *pMapObjeto);
    void proyectoGuardado(VCMapCaja *pMapCaja, bool bProteger);

private:
    QObject *InitCaja(VCMapCaja *pCaja, QString const &szNombre);

    VCSitio *const m_pSitio;
};
