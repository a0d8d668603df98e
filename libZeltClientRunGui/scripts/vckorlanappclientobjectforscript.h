/*
 * Declares the object that answers the application-level calls of client scripts. It overrides the
 * methods of a common base so that they act on one branch, or on the client's global services
 * where no branch is involved. Between calls it keeps only the pointer to the branch and a screen
 * object that is made when first asked for. Private helpers hold the steps that the regen methods
 * and the sendUser methods have in common.
 */
#pragma once
#include "script/vckorlanapplicationobjectforscript.h"

class VCMainSucursalRun;
class VScreen;

// The global object theApp for scripts in the client. It works on the branch of the open application. Setting the style or
// the language, and screen(), need the GUI thread.
class VCKorlanAppClientObjectForScript : public VCKorlanApplicationObjectForScript
{
    Q_OBJECT
public:
    // pSucursal must stay alive as long as this object and can't be exchanged later, since the
    // member is const.
    VCKorlanAppClientObjectForScript(VCMainSucursalRun *pSucursal, QObject *pParent);

    VCProcesador *CrearProcesadorSinOrigen() override;
    VCProcesador *EjecutarObjeto(VCMapObjeto const *pObjeto, VCProcesador *pEntrada, bool &bOk) override;
    QObject *mainProjectInfo() override;

    void setGlobalVar(QString const &szIdRefVar, QVariant const &var) override;
    int globalVarArraySize(QString const &szIdRefVar) override;
    void setGlobalVarArray(QString const &szIdRefVar, int nSubindex, QVariant const &var) override;

    QString userName() const override;
    bool isAdministrator() const override;
    QString clientCachePath() const override;
    bool regenIndexes(QString const &szIdRefTabla, bool bProgressDialog) override;
    bool regenDataArea(QString const &szIdRefTabla, bool bProgressDialog) override;
    bool regenComplexIndex(QString const &szIdRefIdxComplejo, bool bProgressDialog) override;

    // The basket methods work only with a list or record of the basket's own table. With any
    // other, get and set return false, and the append and remove methods do nothing.
    bool getBasket(QString const &szIdRefCesta, VCKorlanRegisterListObjectForScript *pVRL) override;
    bool setBasket(QString const &szIdRefCesta, VCKorlanRegisterListObjectForScript *pVRL) override;
    void appendToBasket(QString const &szIdRefCesta, VRegister *pVR) override;
    void appendToBasket(QString const &szIdRefCesta, VCKorlanRegisterListObjectForScript *pVRL) override;
    void removeFromBasket(QString const &szIdRefCesta, VRegister *pVR) override;
    void removeFromBasket(QString const &szIdRefCesta, VCKorlanRegisterListObjectForScript *pVRL) override;

    void sendUserMessage(QString const &szUser, QString const &szAsunto, QString const &szMsg) override;
    void sendUserWarning(QString const &szUser, QString const &szAsunto, QString const &szMsg) override;
    void sendUserAlert(QString const &szUser, QString const &szAsunto, QString const &szMsg) override;
    QString getUserMessages() override;

    void printReport(VCKorlanRegisterListObjectForScript *pRegList, QString const &szIdRefReport, QString const &szIdRefLogicPrinter) override;
    void printReportToPrinter(VCKorlanRegisterListObjectForScript *pRegList, QString const &szIdRefReport, QString const &szPrinterName,
                              bool bHighRes) override;
    void printReportToFile(VCKorlanRegisterListObjectForScript *pRegList, QString const &szIdRefReport, QString const &szPath) override;
    void setCurrentLocale(QString const &szLocale) override;
    // Call it again instead of keeping the result: the object is deleted when a later call finds
    // another primary screen.
    QObject *screen() override;
    bool setStyle(QString const &szStyleName) override;   // empty: the system's style
    QString style() const override;
    QStringList styles() const override;
    QObject *sslInfo() const override;

protected:
    // nElemento is empty for a simple variable and holds the index for an array.
    std::optional<VCDato> GetGlobal(QString const &szIdRefVar, std::optional<int> nElemento) override;

private:
    // Defined in the .cpp file, so only code there can use it.
    template <typename Regenera> bool EnSucursalDeDatos(QString const &szIdRef, bool bConDialogo, Regenera pRegenera);
    void sendUserMessage_private(QString const &szUser, QString const &szAsunto, QString const &szMsg, int nTipo);

    VCMainSucursalRun *const m_pSucursal;                 // not owned
    // Null until screen() is first called on the GUI thread.
    VScreen *m_pScreen = nullptr;                         // child of this object
};
