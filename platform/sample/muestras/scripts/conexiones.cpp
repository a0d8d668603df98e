// Connections of processes: a TCP protocol, a serial port, and the variables of another process.
#include "catalogue/integration/dispositivoserie.h"
#include "catalogue/integration/intercomunicador.h"
#include "catalogue/integration/protocolotcp.h"
#include "muestras/muestra.h"

// Shared by all the entries of this file, because the text of the submenu decides which submenu an
// entry goes to.
static char const szMenuConexiones[] = "Conexiones|Connections";

// Each process gets OK and TEXTO, whether its script uses them or not, so the scripts can count on
// both. The process and its menu action have the same ID.
static void ProcesoDeConexion(VCMuestrario &m, char const *pszID, char const *pszNombre, QByteArray const &baTexto)
{
    VCMapObjeto *pProceso = Proceso(m.pAplicacion, pszID, pszNombre);
    Variable(pProceso, "OK", EMITipoVariable::Booleano);
    Variable(pProceso, "TEXTO", EMITipoVariable::Alfabetico);
    Escribe(pProceso, baTexto);
    m.Entrada(szMenuConexiones, pszID, pszNombre, {pProceso});
}

// Receives a line with a client's code, and sends back the name. Try: echo 20 | nc localhost 6901
static void CreaProtocoloDeConsultas(VCMuestrario &m)
{
    VCMapObjeto *pProtocolo = Nuevo(m.pAplicacion, EMITipoMapObjeto::ProtocoloTCP, "CONSULTAS", "Consultas|Enquiries");
    // The port is a formula, given as text. The number is repeated in the message of TCP_INICIAR,
    // which must change with it.
    pProtocolo->SetDataPropiedad(FilaProtocoloTCP::FormulaPuertoDeEscucha, Formula("6901"));
    Variable(pProtocolo, "CODIGO", EMITipoVariable::Numerico);
    Variable(pProtocolo, "LINEA", EMITipoVariable::Alfabetico);
    // LINEA serves for the question and for the answer, so the code is moved to CODIGO before
    // LINEA is overwritten. The "?" is set before the search: with the code 20 the loop replaces
    // it with that customer's name, and with an unknown code the loop doesn't run and "?" is sent
    // back.
    Escribe(Nuevo(pProtocolo, EMITipoMapObjeto::Intercomunicador, "SERVER"), R"(
        TCPRecibirLinea | LINEA | 30
        SetVariableLocal | CODIGO | LINEA
        SetVariableLocal | LINEA | "?"
        CargarLista | CLIENTES | ID | CODIGO
            RecorrerListaSoloLectura
                SetVariableLocal | LINEA | #NAME
        TCPEnviarLinea | LINEA | 30)");
    // The mirror of SERVER: it sends first and then receives. If both sides began by receiving,
    // each would wait for the other.
    VCMapObjeto *pCliente = Nuevo(pProtocolo, EMITipoMapObjeto::Intercomunicador, "CLIENT");
    // The value that TCP_CONSULTAR passes, 20, reaches the script through this variable.
    pCliente->SetDataPropiedad(FilaIntercomunicador::Parametro1, Id("CODIGO"));
    Escribe(pCliente, R"(
        TCPEnviarLinea | CODIGO | 30
        TCPRecibirLinea | LINEA | 30
        Mensaje | LINEA)");

    ProcesoDeConexion(m, "TCP_INICIAR", "Atender consultas por TCP|Answer enquiries over TCP", R"(
        TCPIniciarServicio | CONSULTAS | OK
        If | OK
            Mensaje | )" + Bilingue("El puerto 6901 responde a un código de cliente con su nombre|Port 6901 answers a customer number with the customer's name"));
    // Speaks up only when the call fails. When it works, the CLIENT script has already shown the
    // answer.
    ProcesoDeConexion(m, "TCP_CONSULTAR", "Consultar el cliente 20|Look up customer 20", R"(
        TCPEjecutarFuncionCliente | CONSULTAS | "localhost" | 20 | OK
        If | OK = 0
            Mensaje | )" + Bilingue("Nadie atiende las consultas|Nobody is answering enquiries"));
    ProcesoDeConexion(m, "TCP_TERMINAR", "Dejar de atender consultas|Stop answering enquiries", "TCPTerminarServicio | CONSULTAS");
}

static void CreaConexiones(VCMuestrario &m)
{
    CreaProtocoloDeConsultas(m);

    // The scripts name the device by its ID, BASCULA, so the path of the port and its settings are
    // kept in this one place.
    Nuevo(m.pAplicacion, EMITipoMapObjeto::DispositivoSerie, "BASCULA", "Báscula|Scales")
        ->SetDataPropiedad(FilaDispositivoSerie::ConfiguracionPOSIX, QStringLiteral("/dev/ttyUSB0,12,3,0,0,0,0,500"));
    // Asks for the weight with a "P" and reads the reply into TEXTO. The port is closed before the
    // message, so it isn't held while the user reads the weight.
    ProcesoDeConexion(m, "PESAR", "Pesar en la báscula|Weigh on the scales", R"(
        SerialPortAbrir | BASCULA | OK
        If | OK
            SerialPortEnviar | BASCULA | "P"
            SerialPortRecibir | BASCULA | TEXTO
            SerialPortCerrar | BASCULA
            Mensaje | TEXTO
        Else
            Mensaje | )" + Bilingue("La báscula no está conectada|The scales are not connected"));

    ProcesoDeConexion(m, "AJUSTAR_BASCULA", "Ajustar la báscula|Set up the scales", R"(
        SerialPortConfigurar | BASCULA | OK
        If | OK
            Mensaje | )" + Bilingue("Los ajustes valen para este equipo|These settings apply to this computer"));

    // This process has no menu entry; PEDIR_RAIZ creates and runs it by its ID.
    VCMapObjeto *pRaiz = Proceso(m.pAplicacion, "RAIZ_CUADRADA", "Raíz cuadrada|Square root");
    Variable(pRaiz, "N", EMITipoVariable::Numerico, 2);
    // N is both the input and the result, so the caller reads back the variable it wrote: 144
    // becomes 12.
    Escribe(pRaiz, "SetVariableLocal | N | sqrt(N)");
    // The order matters: the handle must exist before N is set, and N must be read after the
    // process has run, or it would still be 144.
    ProcesoDeConexion(m, "PEDIR_RAIZ", "Raíz de 144 en otro proceso|Square root of 144 in another process", R"(
        CrearManejadorObjeto | raiz | RAIZ_CUADRADA
        SetVariableLocalObjeto | raiz | N | 144
        DispararObjeto | raiz | 0
        GetVariableLocalObjeto | raiz | N | TEXTO
        Mensaje | TEXTO)");
}

static const VCMuestra muestraConexiones("conexiones", CreaConexiones);
