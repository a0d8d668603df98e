#pragma once
#include "model/values/vcdato.h"
#include <QList>

class VCAnalisisFormula;
class VCFormula;
class VCIdentificadorPrimario;
class VCIdentificadorRef;
class VCKorlanApplicationObjectForScript;
class VCLectorRegistro;
class VCMapObjeto;
class VCRunVariables;
class VCValorFormula;
struct VCNombreFormula;
struct VCPasoFormula;

// Evaluates formulas with the fields of a table or record, the local variables of a map object, and the system variables.
// Each calculator is used on one thread only.
class VCCalculador : public QObject
{
public:
    enum EFuncionCampo {
        eFormatValue, eIsEmpty, eIsModified, eGetID, eGetDiskLen, eGetMemLen, eIsAlpha, eIsNumber, eIsFormula, eIsObject,
        eIsImage, eIsRichText, eIsSigned, eDecimales, eMinValue, eMaxValue, eCalcDynamicFormula, eGetName
    };
    enum EVariableSistema {
        eListSize, eListPos, ePageCurrent, ePageLast, eUserName, eCacheClientPath, eIsAdministrator, eInterchangeDat,
        eSerieValue, eSerieTotal
    };

    explicit VCCalculador(VCMapObjeto const *pOrigen);               // pOrigen is also the table if it is one
    VCCalculador(VCMapObjeto const *pOrigen, VCMapObjeto const *pTabla);
    explicit VCCalculador(VCLectorRegistro const *pRegistro);         // usually a VCRegistro
    ~VCCalculador() override;

    static void Init();                                              // initializes formulas on its first call

    // Returns an empty value if the formula has an error, and reports the error unless m_bCallaErrores is true.
    // VCTransaccionException and VCSocketException from functions that the formula calls are not caught.
    VCDato Calcular(VCFormula const &formula);
    VCValorFormula CalcularValor(VCFormula const &formula);          // without creating a VCDato; for whole lists
    bool SeCumple(VCFormula const &formula);                         // true: the result as a number isn't 0
    VCDato CalcularJavaScript(VCFormula const &formula, QString *pError);
    bool Verificar(VCFormula const &formula, QString &szError);      // checks without evaluating
    static void SendMensajeErrorFormula(QString const &szTexto);
    static QString GetErrorCampoInexistente(QString const &szCampo);
    [[noreturn]] static void throwErrorCampoInexistente(QString const &szCampo);
    [[noreturn]] static void throwErrorVariableInexistente(QString const &szVariable);

    // Derived classes override these for records, processes and the client. In this class they read the calculator's
    // record; without a record fields have example values.
    virtual VCDato RunMapFuncion(VCMapObjeto const *pFuncion, QList<VCDato> &argumentos);
    virtual VCKorlanApplicationObjectForScript *GetAppForJavaScript();
    virtual QString GetIPServidor() const;
    virtual QString GetIPCliente() const;
    virtual VCDato GetCampo(QString const &szRuta);
    virtual VCDato GetCampo(QString const &szRuta, QString const &szFormato);
    virtual bool IsEmptyCampo(QString const &szRuta);
    virtual bool HaCambiadoCampo(QString const &szRuta);
    virtual VCDato GetOldCampo(QString const &szCampo);
    virtual VCDato GetOldCampo(int nCampo);
    virtual VCDato GetVariableGlobal(VCIdentificadorRef const &ref);
    virtual VCDato GetVariableGlobal(VCIdentificadorRef const &ref, int nElemento);
    virtual void GetCampo(int nCampo, QString &szTexto) const;
    virtual VCMapObjeto const *GetMapTabla(VCIdentificadorPrimario const &idExtension);    // empty idExtension: own table
    virtual VCDato GetCampo(VCIdentificadorPrimario const &idExtension, QString const &szRuta);
    virtual VCDato GetCampo(VCIdentificadorPrimario const &idExtension, QString const &szRuta, QString const &szFormato);
    virtual bool IsEmptyCampo(VCIdentificadorPrimario const &idExtension, QString const &szRuta);
    virtual bool HaCambiadoCampo(VCIdentificadorPrimario const &idExtension, QString const &szRuta);

    // nCampo: the field's place in the table.
    void GetCampo(int nCampo, VCDecimal &nValor) const;
    void GetCampo(int nCampo, QDate &fecha) const;
    void GetCampo(int nCampo, QTime &hora) const;
    void GetCampo(int nCampo, QDateTime &tiempo) const;
    bool IsEmptyCampo(int nCampo) const;
    bool HaCambiadoCampo(int nCampo) const;

    VCDato *GetVariableLocal(VCIdentificadorPrimario const &id);     // null when there is none
    void SetVariableLocal(VCIdentificadorPrimario const &id, VCDato const &dato);
    void AsegurarRunVariablesLocales();
    void SetRunVariables(VCRunVariables *pVariables, bool bPropias);
    VCRunVariables *SoltarRunVariables(bool &bPropias);              // the caller owns the result if bPropias
    VCDato *GetVariableSistema(int n);                               // never null; the pointer stays valid
    void SetVariableSistema(int n, VCDato const &dato) { *GetVariableSistema(n) = dato; }
    void SetVariableSistema(int n, QString const &sz) { GetVariableSistema(n)->SetTexto(sz); }
    void SetVariableSistema(int n, unsigned int nValor) { GetVariableSistema(n)->SetValor(nValor); }

    // --- For editors (vccalculador_catalogo.cpp). Texts are empty if n is out of range ---
    static QString GetIDVariableSistema(int n);
    static QString GetDescripcionVariableSistema(int n);
    static QString GetNombreFuncionJavaScriptVariableSistema(int n);
    static QString GetNameFunc(int n);
    static QString GetDescripcionFunc(int n);
    static QString GetSintaxFunc(int n);
    static QString GetNameCarpeta(int n);
    static int GetFirstFuncionCarpeta(int n);
    static int GetLastFuncionCarpeta(int n);
    static QString GetSintaxFuncCampo(int n);
    static QChar GetUnicodeOperador(int n);
    static QString GetDescripcionOperador(int n);
    static bool EsDelimitador(QChar c);
    static QString ConvierteSecuenciasDeEscape(QString const &sz);
    static int AveriguaFuncion(QChar const *p);                      // p begins with "name("; returns -1 if unknown
    static int AveriguaFuncionCampo(QChar const *p);
    static void SplitParametrosFormula(QString const &sz, QList<VCFormula> &formulas);

    // --- Names in a formula (vccalculador_nombres.cpp). These never throw, and ignore formulas without a closing quote ---
    void GetCamposFormula(VCFormula const &formula, QList<VCMapObjeto const *> &campos);
    void GetMainObjetosFormula(VCFormula const &formula, QList<VCMapObjeto const *> &objetos);
    void GetVariablesLocalesFormula(VCFormula const &formula, QList<VCMapObjeto const *> &variables);

    // True: a name was replaced. False: nueva is unchanged.
    bool OnChangeIDVariableGlobal(VCFormula const *pFormula, VCIdentificadorRef const &viejo, VCIdentificadorRef const &nuevo, VCFormula &nueva);
    bool OnChangeIDConstante(VCFormula const *pFormula, VCIdentificadorRef const &viejo, VCIdentificadorRef const &nuevo, VCFormula &nueva);
    bool OnChangeIDFuncion(VCFormula const *pFormula, VCIdentificadorRef const &viejo, VCIdentificadorRef const &nuevo, VCFormula &nueva);
    bool OnChangeIDDll(VCFormula const *pFormula, VCIdentificadorRef const &viejo, VCIdentificadorRef const &nuevo, VCFormula &nueva);
    bool OnChangeIDFuncionDll(VCFormula const *pFormula, VCIdentificadorRef const &viejo, VCIdentificadorPrimario const &nuevo, VCFormula &nueva);
    bool OnChangeIDCampo(VCFormula const *pFormula, VCIdentificadorRef const &viejo, VCIdentificadorPrimario const &nuevo, VCFormula &nueva);
    bool OnChangeIDVariableLocal(VCFormula const *pFormula, VCIdentificadorPrimario const &viejo, VCIdentificadorPrimario const &nuevo, VCFormula &nueva);

    bool m_bSoloVerificar = false;                                   // calls neither remote nor library functions
    VCMapObjeto const *m_pMOOrigen = nullptr;
    VCMapObjeto const *m_pMapTabla = nullptr;
    VCLectorRegistro const *m_pRegistro = nullptr;                   // not owned
    VCRunVariables *m_pRunVariables = nullptr;
    bool m_bRunVariablesPropias = false;
    QList<VCDato *> m_aVariablesSistema;                             // owned
    QString m_szUltimoError;                                         // error of the last Calcular(); empty if there was none
    bool m_bCallaErrores = false;                                    // the caller reports errors: see m_szUltimoError
    // True: stored fields are read directly from the record, without calling GetCampo(). Derived classes whose GetCampo()
    // returns other values for such fields must set this to false.
    bool m_bCamposDelRegistro = true;

protected:
    virtual void InitVariablesSistema() {}                           // called before the first one is used

private:
    // Evaluation (vccalculador_evaluar.cpp)
    VCValorFormula Evalua(VCAnalisisFormula const &analisis);
    bool EvaluaNumeros(VCAnalisisFormula const &analisis, VCDecimal &nResultado);
    void Carga(VCAnalisisFormula const &analisis, VCPasoFormula const &paso, VCValorFormula &valor);
    quint32 SerieDirecta() const;
    int PlazaDirecta(VCNombreFormula const &nombre, quint32 nSerie) const;
    bool CargaCampo(VCNombreFormula const &nombre, VCValorFormula &valor) const; // false: use GetCampo()
    bool CargaNumero(VCNombreFormula const &nombre, quint32 nSerie, VCDecimal &nValor);      // false: no readable number
    bool ComparaConLiteral(VCAnalisisFormula const &analisis, VCPasoFormula const &paso, quint32 nSerie, bool &bCierto) const;
    bool CargaElemento(VCNombreFormula const &nombre, int nElemento, VCValorFormula &valor);
    bool EstaEnRegistro(int nCampo) const;
    VCDato const *BuscaVariable(VCNombreFormula const &nombre);
    int MideArray(VCNombreFormula const &nombre);
    void EvaluaConNombre(VCNombreFormula const &nombre, int nPaso, VCValorFormula &valor);
    void EvaluaFuncionCampo(VCNombreFormula const &nombre, int nFuncion, VCValorFormula *a, int n);
    void EvaluaLlamada(VCNombreFormula const &nombre, VCValorFormula *a, int n);
    void Avisa(QString const &szError) const;

    // These throw an error if the named object doesn't exist (vccalculador_verificar.cpp)
    void ExigeNombre(VCNombreFormula const &nombre);
    static void ExigeCampo(VCMapObjeto const *pTabla, QString const &szRuta);
    static VCMapObjeto const *ExigeConstante(VCNombreFormula const &nombre);
    static VCMapObjeto const *ExigeFuncion(VCNombreFormula const &nombre);
    static void ExigeFuncionLibreria(VCNombreFormula const &nombre);
    [[noreturn]] static void throwErrorDllInexistente(VCNombreFormula const &nombre);
};
