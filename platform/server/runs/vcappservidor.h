/*
 * Declares the application object that scripts get on the server, as overrides of the interface
 * that clients share. Calls that a run can serve go to m_ejecucion, and those about client state
 * do nothing or return an empty result, so the same script can run in both places.
 */
#pragma once
#include "script/vckorlanapplicationobjectforscript.h"

class VCEjecucion;

// The object theApp for scripts on the server. Each run has its own. It works for the run's user, and
// only with data that the run has access to.
class VCAppServidor final : public VCKorlanApplicationObjectForScript
{
public:
    using Lista = VCKorlanRegisterListObjectForScript;

    // Keeps a reference to the run, which must outlive this object.
    explicit VCAppServidor(VCEjecucion &ejecucion);

    VCProcesador *CrearProcesadorSinOrigen() override;
    VCProcesador *EjecutarObjeto(VCMapObjeto const *pObjeto, VCProcesador *pEntrada, bool &bOk) override;
    QObject *mainProjectInfo() override;

    void setGlobalVar(QString const &szIdRefVar, QVariant const &var) override;
    int globalVarArraySize(QString const &szIdRefVar) override;
    void setGlobalVarArray(QString const &szIdRefVar, int nSubindex, QVariant const &var) override;

    QString userName() const override;
    bool isAdministrator() const override;
    // The unnamed flag of the three rebuilding methods is ignored.
    bool regenIndexes(QString const &szIdRefTabla, bool) override;
    bool regenDataArea(QString const &szIdRefTabla, bool) override;
    bool regenComplexIndex(QString const &szIdRefIdxComplejo, bool) override;

    void sendUserMessage(QString const &szUser, QString const &szAsunto, QString const &szMsg) override;
    void sendUserWarning(QString const &szUser, QString const &szAsunto, QString const &szMsg) override;
    void sendUserAlert(QString const &szUser, QString const &szAsunto, QString const &szMsg) override;

    // The cache, baskets and received messages only exist in clients.
    QString clientCachePath() const override { return QString(); }
    // False tells the script that there is no basket, and the list stays as it was.
    bool getBasket(QString const &, Lista *) override { return false; }
    bool setBasket(QString const &, Lista *) override { return false; }
    void appendToBasket(QString const &, VRegister *) override {}
    void appendToBasket(QString const &, Lista *) override {}
    void removeFromBasket(QString const &, VRegister *) override {}
    void removeFromBasket(QString const &, Lista *) override {}
    QString getUserMessages() override { return QString(); }

protected:
    // Without nElemento the variable is read as a simple one, otherwise as an array.
    std::optional<VCDato> GetGlobal(QString const &szIdRefVar, std::optional<int> nElemento) override;

private:
    // Common path of the three sendUser methods, which differ in nTipo alone.
    void Envia(QString const &szUsuario, QString const &szAsunto, QString const &szTexto, qint8 nTipo);

    VCEjecucion &m_ejecucion;
};
