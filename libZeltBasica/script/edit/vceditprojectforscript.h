#pragma once
#include "vceditforscript.h"
#include <QPointer>

class VCBankDir;
class VCMapCaja;
class VCMapObjeto;

class VCEditProjectForScript : public VCEditForScript
{
    Q_OBJECT
public:
    VCEditProjectForScript(VCMapCaja *pCaja, QObject *pParent);
    ~VCEditProjectForScript() override;

public slots:
    QObject *projectInfo() const;
    bool save(bool bProtect = false);                     // false also if nothing has changed
    bool addLegacyProject(QObject *pProjectInfo);
    void setAlias(QString const &szAlias);
    void setVersion(QString const &szVersion);
    void setComments(QString const &szComments);

    // New objects are added to the current folder. New folders are added beside it if it was set with
    // setCurrentFolder(), otherwise into it.
    QObject *newObject(int nType);
    QObject *newFolder(QString const &szName);
    void setCurrentFolder(QObject *pProyectFolder);

    QObject *newScriptFile(QString const &szName);
    QObject *newScriptFolder(QString const &szName);
    void setCurrentScriptFolder(QObject *pScriptFolder);

signals:
    void nuevoMapObjeto(VCMapObjeto *pMapObjeto);
    void proyectoGuardado(VCMapCaja *pMapCaja, bool bProteger);

private:
    void PonTexto(QString &szDeLaCaja, QString const &szTexto);
    VCBankDir *CarpetaDeScripts() const;

    VCMapCaja *const m_pCaja;
    QPointer<VCBankDir> m_pCarpetaScripts;                // null: the root folder of the box's files
};
