<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>QItemDelegate</name>
    <message>
        <source>No</source>
        <translation>No</translation>
    </message>
    <message>
        <source>Si</source>
        <translation>Yes</translation>
    </message>
</context>
<context>
    <name>QObject</name>
    <message>
        <source>Ejecutando informe...</source>
        <translation>Running report...</translation>
    </message>
    <message>
        <source>Informe %1</source>
        <translation>Report %1</translation>
    </message>
</context>
<context>
    <name>VCArbolProModel</name>
    <message>
        <source>Código</source>
        <translation>Code</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>No se han podido leer todas las fichas de %1</source>
        <translation>Not all records of %1 could be read</translation>
    </message>
</context>
<context>
    <name>VCBusquedaPalabrasDlg</name>
    <message>
        <source>Búsqueda por palabras</source>
        <translation>Search by words</translation>
    </message>
    <message>
        <source>Palabras a buscar:</source>
        <translation>Words to look for:</translation>
    </message>
    <message>
        <source>Búsqueda por trozos de palabras</source>
        <translation>Search by parts of words</translation>
    </message>
    <message>
        <source>Trozos de palabras a buscar:</source>
        <translation>Parts of words to look for:</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>No hay ninguna palabra</source>
        <translation>There is no word to look for</translation>
    </message>
</context>
<context>
    <name>VCCachesRegistrosDlg</name>
    <message>
        <source>Caché de fichas en memoria</source>
        <translation>Record caches in memory</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
</context>
<context>
    <name>VCCachesRegistrosModel</name>
    <message>
        <source>Tabla</source>
        <translation>Table</translation>
    </message>
    <message>
        <source>Nº de fichas</source>
        <translation>Records</translation>
    </message>
    <message>
        <source>Memoria fichas</source>
        <translation>Record memory</translation>
    </message>
    <message>
        <source>Nº objetos</source>
        <translation>Objects</translation>
    </message>
    <message>
        <source>Memoria Obj.</source>
        <translation>Object memory</translation>
    </message>
    <message>
        <source>Memoria total</source>
        <translation>Total memory</translation>
    </message>
</context>
<context>
    <name>VCCalculador</name>
    <message>
        <source>Fórmula</source>
        <translation>Formula</translation>
    </message>
</context>
<context>
    <name>VCCasilleroModel</name>
    <message>
        <source>...</source>
        <translation>...</translation>
    </message>
</context>
<context>
    <name>VCCestaDlg</name>
    <message>
        <source>Mover los seleccionados</source>
        <translation>Move the selected records</translation>
    </message>
    <message>
        <source>Copiar los seleccionados</source>
        <translation>Copy the selected records</translation>
    </message>
    <message>
        <source>Quita de la cesta los seleccionados</source>
        <translation>Remove the selected records from the basket</translation>
    </message>
    <message>
        <source>Seleccionar todos</source>
        <translation>Select all</translation>
    </message>
    <message>
        <source>Salir</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Cestas de %1</source>
        <translation>Baskets of %1</translation>
    </message>
</context>
<context>
    <name>VCCestaDock</name>
    <message>
        <source>Cestas de %1</source>
        <translation>Baskets of %1</translation>
    </message>
</context>
<context>
    <name>VCDebugDetalle</name>
    <message>
        <source>Tabla</source>
        <translation>Table</translation>
    </message>
    <message>
        <source>Origen</source>
        <translation>Source</translation>
    </message>
    <message>
        <source>Número de fichas</source>
        <translation>Number of records</translation>
    </message>
    <message>
        <source>Dirección</source>
        <translation>Position</translation>
    </message>
    <message>
        <source>No está dada de alta</source>
        <translation>Not stored yet</translation>
    </message>
    <message>
        <source>Modificada</source>
        <translation>Modified</translation>
    </message>
    <message>
        <source>Sí</source>
        <translation>Yes</translation>
    </message>
    <message>
        <source>No</source>
        <translation>No</translation>
    </message>
    <message>
        <source>Campos</source>
        <translation>Fields</translation>
    </message>
    <message>
        <source>Dato actual</source>
        <translation>Current value</translation>
    </message>
    <message>
        <source>Dato anterior</source>
        <translation>Previous value</translation>
    </message>
    <message>
        <source>Variables</source>
        <translation>Variables</translation>
    </message>
    <message>
        <source>Dato</source>
        <translation>Value</translation>
    </message>
</context>
<context>
    <name>VCDebugInstruccionesModel</name>
    <message>
        <source>Descripcion</source>
        <translation>Description</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Stop</source>
        <translation>Stop</translation>
    </message>
</context>
<context>
    <name>VCDebuggerProcesos</name>
    <message>
        <source>El proceso está parado aquí. Para cerrar la ventana, continúe (F5) o salga de él.</source>
        <translation>The process has stopped here. To close the window, continue (F5) or leave the process.</translation>
    </message>
    <message>
        <source>Proyecto protegido</source>
        <translation>Protected project</translation>
    </message>
    <message>
        <source>Introduzca contraseña del proyecto %1:</source>
        <translation>Enter the password of project %1:</translation>
    </message>
    <message>
        <source>Contraseña incorrecta</source>
        <translation>Wrong password</translation>
    </message>
    <message>
        <source>%1 %2: %3</source>
        <translation>%1 %2: %3</translation>
    </message>
    <message>
        <source>Número de Transacción</source>
        <translation>Transaction number</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>Description</translation>
    </message>
    <message>
        <source>% realizado</source>
        <translation>% done</translation>
    </message>
    <message>
        <source>Operaciones</source>
        <translation>Operations</translation>
    </message>
    <message>
        <source>Salida</source>
        <translation>Output</translation>
    </message>
    <message>
        <source>Korlan Mirrin</source>
        <translation>Korlan Mirrin</translation>
    </message>
    <message>
        <source>Comandos</source>
        <translation>Commands</translation>
    </message>
    <message>
        <source>Continuar</source>
        <translation>Continue</translation>
    </message>
    <message>
        <source>Paso a paso entrando en subniveles</source>
        <translation>Step into nested lines</translation>
    </message>
    <message>
        <source>Paso a paso saltando subniveles</source>
        <translation>Step over nested lines</translation>
    </message>
    <message>
        <source>Ejecutar hasta la seleccionada</source>
        <translation>Run to the selected line</translation>
    </message>
    <message>
        <source>Entrar en otro proceso</source>
        <translation>Step into the called process</translation>
    </message>
    <message>
        <source>Salir del proceso</source>
        <translation>Step out of the process</translation>
    </message>
    <message>
        <source>Conmutar punto de interrupción</source>
        <translation>Toggle breakpoint</translation>
    </message>
    <message>
        <source>Quitar todos los puntos de interrupción</source>
        <translation>Remove all breakpoints</translation>
    </message>
    <message>
        <source>Activar/Desactivar línea</source>
        <translation>Switch line on/off</translation>
    </message>
    <message>
        <source>Limpiar ventana Error Log</source>
        <translation>Clear the error log</translation>
    </message>
    <message>
        <source>Limpiar ventana Debug Output</source>
        <translation>Clear the debug output</translation>
    </message>
    <message>
        <source>Stack</source>
        <translation>Stack</translation>
    </message>
    <message>
        <source>Transacción</source>
        <translation>Transaction</translation>
    </message>
    <message>
        <source>Variables globales</source>
        <translation>Global variables</translation>
    </message>
    <message>
        <source>Variables locales</source>
        <translation>Local variables</translation>
    </message>
    <message>
        <source>Fichas en memoria</source>
        <translation>Records in memory</translation>
    </message>
    <message>
        <source>Identificador ficha</source>
        <translation>Record identifier</translation>
    </message>
    <message>
        <source>Tabla</source>
        <translation>Table</translation>
    </message>
    <message>
        <source>Objetos en memoria</source>
        <translation>Objects in memory</translation>
    </message>
    <message>
        <source>Identificador</source>
        <translation>Identifier</translation>
    </message>
    <message>
        <source>Objeto</source>
        <translation>Object</translation>
    </message>
    <message>
        <source>Error Log</source>
        <translation>Error Log</translation>
    </message>
    <message>
        <source>Debug Output</source>
        <translation>Debug Output</translation>
    </message>
</context>
<context>
    <name>VCEdicionBuscadora</name>
    <message>
        <source>No se ha encontrado: %1</source>
        <translation>Not found: %1</translation>
    </message>
</context>
<context>
    <name>VCEsquemaRunDlg</name>
    <message>
        <source>Seleccione un camino</source>
        <translation>Choose a path</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Seleccione uno de los caminos de %1 a %2</source>
        <translation>Choose one of the paths from %1 to %2</translation>
    </message>
    <message>
        <source> de los </source>
        <translation> of the </translation>
    </message>
    <message>
        <source> del </source>
        <translation> of the </translation>
    </message>
</context>
<context>
    <name>VCGeneradorCharts</name>
    <message>
        <source>No se han podido leer las fichas del gráfico</source>
        <translation>The chart&apos;s records could not be read</translation>
    </message>
</context>
<context>
    <name>VCGestorMultitareaClient</name>
    <message>
        <source>El proceso %1 ha terminado por un error</source>
        <translation>The process %1 has ended with an error</translation>
    </message>
</context>
<context>
    <name>VCGestorMultitareaClientWidget</name>
    <message>
        <source>Procesos, colas y servicios</source>
        <translation>Processes, queues and services</translation>
    </message>
    <message>
        <source>Procesos asíncronos en servidor</source>
        <translation>Asynchronous processes on the server</translation>
    </message>
    <message>
        <source>Iniciada</source>
        <translation>Started</translation>
    </message>
    <message>
        <source>Finalizada</source>
        <translation>Ended</translation>
    </message>
    <message>
        <source>Duración</source>
        <translation>Duration</translation>
    </message>
    <message>
        <source>Detener &quot;%1&quot;</source>
        <translation>Stop &quot;%1&quot;</translation>
    </message>
</context>
<context>
    <name>VCGestorTcpServerModel</name>
    <message>
        <source>Puerto</source>
        <translation>Port</translation>
    </message>
    <message>
        <source>Servicio</source>
        <translation>Service</translation>
    </message>
    <message>
        <source>-&gt;</source>
        <translation>-&gt;</translation>
    </message>
    <message>
        <source>Conexiones</source>
        <translation>Connections</translation>
    </message>
</context>
<context>
    <name>VCImpresorInformes</name>
    <message>
        <source>Informe: %1</source>
        <translation>Report: %1</translation>
    </message>
    <message>
        <source>Imprimir a fichero</source>
        <translation>Print to file</translation>
    </message>
    <message>
        <source>Ficheros PDF (*.pdf)</source>
        <translation>PDF files (*.pdf)</translation>
    </message>
    <message>
        <source>Error de lectura al calcular informe</source>
        <translation>Read error while laying out the report</translation>
    </message>
    <message>
        <source>Error de lectura al imprimir informe</source>
        <translation>Read error while printing the report</translation>
    </message>
    <message>
        <source>No se ha podido imprimir &quot;%1&quot;</source>
        <translation>&quot;%1&quot; could not be printed</translation>
    </message>
    <message>
        <source>Falta la ruta del fichero</source>
        <translation>The path of the file is missing</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>El informe &quot;%1&quot; no tiene fichas que imprimir</source>
        <translation>The report &quot;%1&quot; has no records to print</translation>
    </message>
</context>
<context>
    <name>VCImpresorasLogicasTreeModel</name>
    <message>
        <source>Impresora lógica</source>
        <translation>Logical printer</translation>
    </message>
    <message>
        <source>Conectada a</source>
        <translation>Connected to</translation>
    </message>
    <message>
        <source>Origen del papel</source>
        <translation>Paper source</translation>
    </message>
    <message>
        <source>Sin conectar</source>
        <translation>Not connected</translation>
    </message>
    <message>
        <source>OnlyOne</source>
        <translation>Only tray</translation>
    </message>
    <message>
        <source>Lower</source>
        <translation>Lower tray</translation>
    </message>
    <message>
        <source>Middle</source>
        <translation>Middle tray</translation>
    </message>
    <message>
        <source>Manual</source>
        <translation>Manual feed</translation>
    </message>
    <message>
        <source>Envelope</source>
        <translation>Envelope</translation>
    </message>
    <message>
        <source>EnvelopeManual</source>
        <translation>Envelope, manual feed</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Automatic</translation>
    </message>
    <message>
        <source>Tractor</source>
        <translation>Tractor feed</translation>
    </message>
    <message>
        <source>SmallFormat</source>
        <translation>Small format</translation>
    </message>
    <message>
        <source>LargeFormat</source>
        <translation>Large format</translation>
    </message>
    <message>
        <source>LargeCapacity</source>
        <translation>Large capacity</translation>
    </message>
    <message>
        <source>Cassette</source>
        <translation>Cassette</translation>
    </message>
    <message>
        <source>FormSource</source>
        <translation>Form source</translation>
    </message>
    <message>
        <source>MaxPageSource</source>
        <translation>Last source</translation>
    </message>
</context>
<context>
    <name>VCListProModel</name>
    <message>
        <source>...</source>
        <translation>...</translation>
    </message>
</context>
<context>
    <name>VCLlamadaRun</name>
    <message>
        <source>«%1» ya se había pedido, sin llegar a saber si se hacía. Si se hizo, ahora no se ha repetido: pídalo otra vez si hace falta.</source>
        <translation>“%1” had been asked for before, and nobody knew whether it was done. If it was, it has not been repeated now: ask for it again if need be.</translation>
    </message>
    <message>
        <source>Está hecho, pero no lo que con ello debía cambiar:</source>
        <translation>Done, but not what should have changed with it:</translation>
    </message>
</context>
<context>
    <name>VCLocalizadorDlg</name>
    <message>
        <source>Introduzca datos de búsqueda:</source>
        <translation>Enter what to search for:</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Indices:</source>
        <translation>Indexes:</translation>
    </message>
    <message>
        <source>No se ha podido leer la ficha seleccionada</source>
        <translation>The selected record could not be read</translation>
    </message>
</context>
<context>
    <name>VCMainSucursalRunApp</name>
    <message>
        <source>Cargando proyectos de aplicación</source>
        <translation>Loading application projects</translation>
    </message>
</context>
<context>
    <name>VCMainSucursalRunData</name>
    <message>
        <source>Cargando proyectos de datos</source>
        <translation>Loading data projects</translation>
    </message>
    <message>
        <source>Leyendo fichas</source>
        <translation>Reading records</translation>
    </message>
    <message>
        <source>Ordenando claves</source>
        <translation>Sorting keys</translation>
    </message>
    <message>
        <source>Indexando claves</source>
        <translation>Indexing keys</translation>
    </message>
    <message>
        <source>Indice %1: %2</source>
        <translation>Index %1: %2</translation>
    </message>
    <message>
        <source>Reparando contenedor</source>
        <translation>Repairing the container</translation>
    </message>
    <message>
        <source>Reparando área de datos</source>
        <translation>Repairing the data area</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Regeneración de índices</source>
        <translation>Rebuilding indexes</translation>
    </message>
    <message>
        <source>Tabla %1</source>
        <translation>Table %1</translation>
    </message>
    <message>
        <source>Regeneración de datos</source>
        <translation>Rebuilding data</translation>
    </message>
    <message>
        <source>Regeneración de indice complejo</source>
        <translation>Rebuilding a complex index</translation>
    </message>
    <message>
        <source>Indice %1</source>
        <translation>Index %1</translation>
    </message>
</context>
<context>
    <name>VCModeloDeCeldas</name>
    <message>
        <source>...</source>
        <translation>...</translation>
    </message>
    <message>
        <source>No se ha podido copiar la selección</source>
        <translation>The selection could not be copied</translation>
    </message>
    <message>
        <source>Copiando selección...</source>
        <translation>Copying the selection...</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Alta ficha %1</source>
        <translation>New record %1</translation>
    </message>
    <message>
        <source>Error al dar alta de ficha de: %1</source>
        <translation>The new record could not be added to: %1</translation>
    </message>
    <message>
        <source>Al dejar la fila se guardará lo que usted ha escrito. Con Escape queda lo del otro usuario.</source>
        <translation>When you leave the row, what you have typed will be saved. Escape keeps what the other user has saved.</translation>
    </message>
    <message>
        <source>La ficha de %1 está ocupada</source>
        <translation>Somebody else is using this record of %1</translation>
    </message>
    <message>
        <source>Ficha ocupada</source>
        <translation>Record in use</translation>
    </message>
    <message>
        <source>Error al modificar ficha de: %1</source>
        <translation>The record could not be saved in: %1</translation>
    </message>
</context>
<context>
    <name>VCMotivoFallo</name>
    <message>
        <source>El servidor no ha confirmado los cambios: no se sabe si están guardados. Compruébelo cuando vuelva a responder.</source>
        <translation>The server has not confirmed the changes: it is not known whether they are saved. Check when it responds again.</translation>
    </message>
    <message>
        <source>El servidor no responde. Vuelva a intentarlo cuando esté disponible.</source>
        <translation>The server is not responding. Try again when it is available.</translation>
    </message>
    <message>
        <source>Su sesión en el servidor ha terminado. Para seguir, entre otra vez en el programa.</source>
        <translation>Your session on the server has ended. To go on, log in to the program again.</translation>
    </message>
</context>
<context>
    <name>VCMultiVistaArbolProModel</name>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
</context>
<context>
    <name>VCMultiVistaWizard</name>
    <message>
        <source>&lt; &amp;Retroceder</source>
        <translation>&lt; &amp;Back</translation>
    </message>
    <message>
        <source>&amp;Siguiente &gt;</source>
        <translation>&amp;Next &gt;</translation>
    </message>
    <message>
        <source>&amp;Finalizar</source>
        <translation>&amp;Finish</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
</context>
<context>
    <name>VCMultitareaColasProcesosTreeModel</name>
    <message>
        <source>Colas de procesos</source>
        <translation>Process queues</translation>
    </message>
    <message>
        <source>ID.</source>
        <translation>ID</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>% realizado</source>
        <translation>% done</translation>
    </message>
    <message>
        <source>Ejecutando</source>
        <translation>Running</translation>
    </message>
    <message>
        <source>En espera</source>
        <translation>Waiting</translation>
    </message>
    <message>
        <source>Detenida</source>
        <translation>Stopped</translation>
    </message>
</context>
<context>
    <name>VCMultitareaProcesosModel</name>
    <message>
        <source>Procesos en ejecución</source>
        <translation>Running processes</translation>
    </message>
    <message>
        <source>ID.</source>
        <translation>ID</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>% realizado</source>
        <translation>% done</translation>
    </message>
</context>
<context>
    <name>VCNaveganteDlg</name>
    <message>
        <source>Por un esquema</source>
        <translation>By a diagram</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Objetos visuales</source>
        <translation>Views</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>maestros</source>
        <translation>masters</translation>
    </message>
    <message>
        <source>plurales de uno</source>
        <translation>details of one</translation>
    </message>
    <message>
        <source>plurales de todos</source>
        <translation>details of all</translation>
    </message>
    <message>
        <source>Navegante %1: %2</source>
        <translation>Navigator, %1: %2</translation>
    </message>
</context>
<context>
    <name>VCPVControl</name>
    <message>
        <source>Aquí no se ofrece &quot;%1&quot;</source>
        <translation>&quot;%1&quot; is not offered here</translation>
    </message>
    <message>
        <source>&quot;%1&quot; trabaja con una ficha abierta de: %2</source>
        <translation>&quot;%1&quot; works on an open record of: %2</translation>
    </message>
    <message>
        <source>&quot;%1&quot; trabaja con una lista de: %2</source>
        <translation>&quot;%1&quot; works on a list of: %2</translation>
    </message>
    <message>
        <source>La transacción %1 ha sido deshecha</source>
        <translation>The transaction %1 has been undone</translation>
    </message>
    <message>
        <source>Exportar a xml</source>
        <translation>Export to XML</translation>
    </message>
    <message>
        <source>Ficheros xml (*.xml)</source>
        <translation>XML files (*.xml)</translation>
    </message>
    <message>
        <source>Fichero xml guardado correctamente:
%1</source>
        <translation>The XML file has been saved:
%1</translation>
    </message>
    <message>
        <source>No se han podido leer todas las fichas</source>
        <translation>Not all records could be read</translation>
    </message>
    <message>
        <source>Error al abrir el fichero %1:
%2.</source>
        <translation>The file %1 could not be written:
%2.</translation>
    </message>
    <message>
        <source>Vistas alternativas</source>
        <translation>Alternative views</translation>
    </message>
    <message>
        <source>Seleccione antes una ficha de %1</source>
        <translation>First select a record of %1</translation>
    </message>
    <message>
        <source>La fila no se ha guardado. ¿Desea descartarla?</source>
        <translation>The row has not been saved. Do you want to discard it?</translation>
    </message>
</context>
<context>
    <name>VCPVControlAlternadorLista</name>
    <message>
        <source>Siguiente</source>
        <translation>Next</translation>
    </message>
    <message>
        <source>Anterior</source>
        <translation>Previous</translation>
    </message>
</context>
<context>
    <name>VCPVControlBlocFormularios</name>
    <message>
        <source>La ficha de %1 tiene cambios.
¿Desea realizar las modificaciones?</source>
        <translation>The %1 record has changes.
Do you want to save them?</translation>
    </message>
</context>
<context>
    <name>VCPVControlFicha</name>
    <message>
        <source>El subformulario QML %1 no es de la misma tabla que el formulario principal</source>
        <translation>The QML subform %1 is not of the same table as the main form</translation>
    </message>
    <message>
        <source>El subformulario %1 no es de la misma tabla que el formulario principal</source>
        <translation>The subform %1 is not of the same table as the main form</translation>
    </message>
    <message>
        <source>No se ha podido bloquear la ficha de %1</source>
        <translation>The record of %1 could not be locked</translation>
    </message>
    <message>
        <source>Bloqueo de ficha</source>
        <translation>Record lock</translation>
    </message>
    <message>
        <source>Error al iniciar transacción</source>
        <translation>The transaction could not be started</translation>
    </message>
    <message>
        <source>Modificación ficha %1</source>
        <translation>Change record of %1</translation>
    </message>
    <message>
        <source>Ficha ocupada</source>
        <translation>Record in use</translation>
    </message>
    <message>
        <source>No se han podido guardar los cambios: la transacción ha sido deshecha.</source>
        <translation>The changes could not be saved: the transaction has been undone.</translation>
    </message>
    <message>
        <source>La transacción de esta ficha ha sido deshecha. Ciérrela y vuelva a abrirla.</source>
        <translation>The transaction of this record has been undone. Close it and open it again.</translation>
    </message>
    <message>
        <source>Otro usuario ha modificado esta ficha mientras no estaba bloqueada. Compruébela antes de guardar.</source>
        <translation>Another user has changed this record while it was not locked. Check it before you save.</translation>
    </message>
</context>
<context>
    <name>VCPVControlFormulario</name>
    <message>
        <source>Extender ficha</source>
        <translation>Extend record</translation>
    </message>
    <message>
        <source>Crear extensión: %1</source>
        <translation>Create extension: %1</translation>
    </message>
    <message>
        <source>Eliminar extensión: %1</source>
        <translation>Delete extension: %1</translation>
    </message>
    <message>
        <source>¿Está seguro de crear la extensión %1?</source>
        <translation>Create the extension %1?</translation>
    </message>
    <message>
        <source>¿Está seguro de eliminar la extensión %1?</source>
        <translation>Delete the extension %1?</translation>
    </message>
    <message>
        <source>Extensión de ficha</source>
        <translation>Record extension</translation>
    </message>
    <message>
        <source>Eliminar ficha de extensión</source>
        <translation>Delete extension record</translation>
    </message>
    <message>
        <source>Baja ficha %1</source>
        <translation>Delete record of %1</translation>
    </message>
    <message>
        <source>Error al dar de baja ficha de: %1</source>
        <translation>The record could not be deleted from: %1</translation>
    </message>
    <message>
        <source>Alta ficha %1</source>
        <translation>Add record of %1</translation>
    </message>
    <message>
        <source>Elimina ficha %1</source>
        <translation>Delete record of %1</translation>
    </message>
    <message>
        <source>Error al dar alta de ficha de: %1</source>
        <translation>The record could not be added to: %1</translation>
    </message>
    <message>
        <source>Error al eliminar ficha de: %1</source>
        <translation>The record could not be deleted from: %1</translation>
    </message>
    <message>
        <source>Error al modificar ficha de: %1</source>
        <translation>The record could not be changed in: %1</translation>
    </message>
    <message>
        <source>Error. Formulario incluido dentro de si mismo</source>
        <translation>Error. The form contains itself</translation>
    </message>
    <message>
        <source>Hay %1 operaciones en la transacción.</source>
        <translation>There are %1 operations in the transaction.</translation>
    </message>
    <message>
        <source>La ficha de %1 está vacía.

Rellene algún campo..</source>
        <translation>The record of %1 is empty.

Fill in a field.</translation>
    </message>
    <message>
        <source>La ficha de %1 ha cambiado. ¿Está seguro de cancelarla?</source>
        <translation>The record of %1 has changed. Discard the changes?</translation>
    </message>
    <message>
        <source>La ficha de %1 ha cambiado. ¿Modificar?</source>
        <translation>The record of %1 has changed. Save it?</translation>
    </message>
    <message>
        <source>La ficha de %1 ha cambiado.</source>
        <translation>The record of %1 has changed.</translation>
    </message>
    <message>
        <source>¿Confirma alta de %1?</source>
        <translation>Add the new %1?</translation>
    </message>
    <message>
        <source>¿Eliminar %1?</source>
        <translation>Delete %1?</translation>
    </message>
    <message>
        <source>¿Está seguro de deshacer todos los cambios?</source>
        <translation>Undo all changes?</translation>
    </message>
    <message>
        <source>Ya existe en %1</source>
        <translation>It already exists in %1</translation>
    </message>
    <message>
        <source>Alta ficha</source>
        <translation>Add record</translation>
    </message>
    <message>
        <source>Crea la ficha de extensión: %1</source>
        <translation>Creates the extension record: %1</translation>
    </message>
    <message>
        <source>Elimina la ficha de extensión: %1</source>
        <translation>Deletes the extension record: %1</translation>
    </message>
    <message>
        <source>Ya existe como %1</source>
        <translation>It already exists as %1</translation>
    </message>
    <message>
        <source>Si acepta de nuevo, se guardará lo que usted ha escrito.</source>
        <translation>If you accept again, what you have typed will be saved.</translation>
    </message>
    <message>
        <source>Este campo no admite: %1</source>
        <translation>This field can’t hold: %1</translation>
    </message>
    <message>
        <source>El servidor, que quizá se ha reiniciado, ha perdido esta ficha nueva: no estaba aceptada. Ciérrela y empiece otra.</source>
        <translation>The server, which may have been restarted, has lost this new record: it had not been accepted. Close it and begin another one.</translation>
    </message>
    <message>
        <source>También ha cambiado la ficha de %1 &quot;%2&quot;:</source>
        <translation>You have also changed the record of %1 &quot;%2&quot;:</translation>
    </message>
    <message>
        <source>¿Guardar esos cambios?</source>
        <translation>Save those changes?</translation>
    </message>
    <message>
        <source>También ha empezado una ficha nueva de %1:</source>
        <translation>You have also begun a new record of %1:</translation>
    </message>
    <message>
        <source>En este campo caben %1 caracteres</source>
        <translation>This field holds %1 characters</translation>
    </message>
    <message>
        <source>No se ha podido eliminar lo que ya está guardado: %1.</source>
        <translation>What is already stored could not be deleted: %1.</translation>
    </message>
    <message>
        <source>Si no, se elimina lo que ya está guardado: %1.</source>
        <translation>Otherwise what is already stored will be deleted: %1.</translation>
    </message>
    <message>
        <source>Lo que ya ha cambiado en sus listas se queda así en todo caso.</source>
        <translation>What you have already changed in its lists stays so in any case.</translation>
    </message>
</context>
<context>
    <name>VCPVControlFormularioQML</name>
    <message>
        <source>No se ha guardado lo escrito en %1. ¿Desea descartarlo?</source>
        <translation>What you have typed in %1 has not been saved. Discard it?</translation>
    </message>
</context>
<context>
    <name>VCPVControlLista</name>
    <message>
        <source>Ordenar</source>
        <translation>Sort</translation>
    </message>
    <message>
        <source>Modificar campo si...</source>
        <translation>Change field if...</translation>
    </message>
    <message>
        <source>Modificar campo</source>
        <translation>Change field</translation>
    </message>
    <message>
        <source>Modifica campo</source>
        <translation>Change field</translation>
    </message>
    <message>
        <source>Filtrar</source>
        <translation>Filter</translation>
    </message>
    <message>
        <source>&quot;%1&quot; no es un contenido de %2</source>
        <translation>&quot;%1&quot; is no content for %2</translation>
    </message>
    <message>
        <source>Ins</source>
        <translation>Ins</translation>
    </message>
    <message>
        <source>Del</source>
        <translation>Del</translation>
    </message>
    <message>
        <source>Una fecha se compara con algo que no es una fecha: %1</source>
        <translation>A date is compared with something that is not a date: %1</translation>
    </message>
    <message>
        <source>Escriba la fecha así: %1</source>
        <translation>Write the date like this: %1</translation>
    </message>
    <message>
        <source>Nuevo contenido para %1:</source>
        <translation>New content for %1:</translation>
    </message>
    <message>
        <source>¿Poner &quot;%1&quot; en el campo &quot;%2&quot; de %3?</source>
        <translation>Set the field &quot;%2&quot; of %3 to &quot;%1&quot;?</translation>
    </message>
</context>
<context>
    <name>VCPVControlMultiPanel</name>
    <message>
        <source>La ficha ha sido modificada.
¿Desea guardar los cambios?</source>
        <translation>The record has been modified.
Do you want to save the changes?</translation>
    </message>
    <message>
        <source>Primer panel</source>
        <translation>First panel</translation>
    </message>
    <message>
        <source>Panel anterior</source>
        <translation>Previous panel</translation>
    </message>
    <message>
        <source>Panel siguiente</source>
        <translation>Next panel</translation>
    </message>
    <message>
        <source>Ultimo panel</source>
        <translation>Last panel</translation>
    </message>
    <message>
        <source>Lupa automática</source>
        <translation>Automatic filter</translation>
    </message>
    <message>
        <source>%1%</source>
        <translation>%1%</translation>
    </message>
    <message>
        <source>Ancho ítem:</source>
        <translation>Item width:</translation>
    </message>
    <message>
        <source>Alto ítem:</source>
        <translation>Item height:</translation>
    </message>
    <message>
        <source>%</source>
        <translation>%</translation>
    </message>
    <message>
        <source>Creando paneles...</source>
        <translation>Creating panels...</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
</context>
<context>
    <name>VCPVControlMultiVistaArbol</name>
    <message>
        <source>Ins</source>
        <translation>Ins</translation>
    </message>
    <message>
        <source>Ctrl+Ins</source>
        <translation>Ctrl+Ins</translation>
    </message>
</context>
<context>
    <name>VCPVControlPrintPreview</name>
    <message>
        <source>Ajustar ancho</source>
        <translation>Fit width</translation>
    </message>
    <message>
        <source>Ajustar página</source>
        <translation>Fit page</translation>
    </message>
    <message>
        <source>Aumentar zoom</source>
        <translation>Zoom in</translation>
    </message>
    <message>
        <source>Reducir zoom</source>
        <translation>Zoom out</translation>
    </message>
    <message>
        <source>Orientación vertical</source>
        <translation>Portrait</translation>
    </message>
    <message>
        <source>Orientación horizontal</source>
        <translation>Landscape</translation>
    </message>
    <message>
        <source>Primera página</source>
        <translation>First page</translation>
    </message>
    <message>
        <source>Página anterior</source>
        <translation>Previous page</translation>
    </message>
    <message>
        <source>Página siguiente</source>
        <translation>Next page</translation>
    </message>
    <message>
        <source>Ultima página</source>
        <translation>Last page</translation>
    </message>
    <message>
        <source>Vista página simple</source>
        <translation>Single page</translation>
    </message>
    <message>
        <source>Vista doble página</source>
        <translation>Facing pages</translation>
    </message>
    <message>
        <source>Vista múltiples páginas</source>
        <translation>All pages</translation>
    </message>
    <message>
        <source>Configurar página</source>
        <translation>Page setup</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>Print</translation>
    </message>
    <message>
        <source>Imprimir a fichero</source>
        <translation>Print to file</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Invertir informe</source>
        <translation>Invert report</translation>
    </message>
    <message>
        <source>El informe %1 tiene agrupamientos que marcan el orden</source>
        <translation>The groupings of the report %1 determine its order</translation>
    </message>
    <message>
        <source>Ordenar informe</source>
        <translation>Sort report</translation>
    </message>
</context>
<context>
    <name>VCPVControlRejilla</name>
    <message>
        <source>Shift+Ins</source>
        <translation>Shift+Ins</translation>
    </message>
    <message>
        <source>Shift+Enter</source>
        <translation>Shift+Enter</translation>
    </message>
    <message>
        <source>Shift+Return</source>
        <translation>Shift+Return</translation>
    </message>
    <message>
        <source>Shift+Del</source>
        <translation>Shift+Del</translation>
    </message>
</context>
<context>
    <name>VCPVControlTitanGrid</name>
    <message>
        <source>Opciones avanzadas</source>
        <translation>Advanced options</translation>
    </message>
    <message>
        <source>No se ha podido imprimir %1</source>
        <translation>%1 could not be printed</translation>
    </message>
    <message>
        <source>Exportar a pdf</source>
        <translation>Export to PDF</translation>
    </message>
    <message>
        <source>Pdf file (*.pdf)</source>
        <translation>PDF file (*.pdf)</translation>
    </message>
    <message>
        <source>No se ha podido guardar la configuración</source>
        <translation>The layout could not be saved</translation>
    </message>
</context>
<context>
    <name>VCPaginaQML</name>
    <message>
        <source>Errores en %1: %2</source>
        <translation>Errors in %1: %2</translation>
    </message>
</context>
<context>
    <name>VCProcesadorClient</name>
    <message>
        <source>Este programa no ofrece objetos del tipo &quot;%1&quot;: %2</source>
        <translation>This program does not offer objects of the type &quot;%1&quot;: %2</translation>
    </message>
    <message>
        <source>%1 sólo puede ejecutarse en primer plano</source>
        <translation>%1 can only run in the foreground</translation>
    </message>
    <message>
        <source>No se ejecuta %1: no existe la cola %2</source>
        <translation>%1 is not run: there is no queue %2</translation>
    </message>
    <message>
        <source>No se ejecuta %1: necesita una ficha guardada o una lista de su tabla</source>
        <translation>%1 is not run: it needs a saved record or a list of its table</translation>
    </message>
    <message>
        <source>%1 (quizá)</source>
        <translation>%1 (perhaps)</translation>
    </message>
</context>
<context>
    <name>VCRejillaDlg</name>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
</context>
<context>
    <name>VCRejillaModel</name>
    <message>
        <source>%1</source>
        <translation>%1</translation>
    </message>
</context>
<context>
    <name>VCRunViewLista</name>
    <message>
        <source>Procesos de &amp;ficha</source>
        <translation>&amp;Record processes</translation>
    </message>
    <message>
        <source>Procesos de &amp;lista</source>
        <translation>&amp;List processes</translation>
    </message>
</context>
<context>
    <name>VCTabladirModel</name>
    <message>
        <source>Baja ficha %1: %2</source>
        <translation>Delete record %1: %2</translation>
    </message>
    <message>
        <source>Error al eliminar ficha de: %1</source>
        <translation>The record could not be deleted from: %1</translation>
    </message>
</context>
<context>
    <name>VCTabladirRunView</name>
    <message>
        <source>Ctrl+Shift+C</source>
        <translation>Ctrl+Shift+C</translation>
    </message>
    <message>
        <source>Esta seguro de eliminar: %1</source>
        <translation>Do you really want to delete %1?</translation>
    </message>
</context>
<context>
    <name>VCTitanGridModel</name>
    <message>
        <source>No se han podido leer las fichas de %1</source>
        <translation>The records of %1 could not be read</translation>
    </message>
    <message>
        <source>ordenar</source>
        <translation>sorting</translation>
    </message>
    <message>
        <source>filtrar</source>
        <translation>filtering</translation>
    </message>
    <message>
        <source>acumular</source>
        <translation>totals</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Preparando %1</source>
        <translation>Preparing %1</translation>
    </message>
    <message>
        <source>Realizando %1...</source>
        <translation>Working on %1...</translation>
    </message>
</context>
<context>
    <name>VCVERadizoImpresorInformes</name>
    <message>
        <source>Un informe que se ejecuta en segundo plano no dibuja sus gráficos.</source>
        <translation>A report that runs in the background does not draw its charts.</translation>
    </message>
    <message>
        <source>Presentación preliminar del informe %1</source>
        <translation>Preview of the report %1</translation>
    </message>
    <message>
        <source>Proceso inexistente: %1</source>
        <translation>No such process: %1</translation>
    </message>
    <message>
        <source>Al informe le falta algo:</source>
        <translation>Something is missing in the report:</translation>
    </message>
</context>
<context>
    <name>VConfigImpresorasLogicasDlg</name>
    <message>
        <source>Conexiones a impresoras</source>
        <translation>Logical printers</translation>
    </message>
    <message>
        <source>Impresoras lógicas</source>
        <translation>Logical printers</translation>
    </message>
    <message>
        <source>Salir</source>
        <translation>Close</translation>
    </message>
</context>
<context>
    <name>VTreeWidget</name>
    <message>
        <source>No se ha podido leer la ficha seleccionada</source>
        <translation>The selected record could not be read</translation>
    </message>
    <message>
        <source>Permite dar de alta una ficha de la tabla seleccionada</source>
        <translation>Adds a record to the table</translation>
    </message>
    <message>
        <source>&amp;Baja de ficha</source>
        <translation>&amp;Delete record</translation>
    </message>
    <message>
        <source>Permite dar de baja las fichas seleccionadas de la tabla seleccionada</source>
        <translation>Deletes the selected records from the table</translation>
    </message>
    <message>
        <source>&amp;Modificación de ficha</source>
        <translation>&amp;Edit record</translation>
    </message>
    <message>
        <source>Permite modificar una ficha de la tabla seleccionada</source>
        <translation>Changes a record of the table</translation>
    </message>
    <message>
        <source>&amp;Alta de %1</source>
        <translation>&amp;Add %1</translation>
    </message>
    <message>
        <source>Nuevo subítem</source>
        <translation>New sub-item</translation>
    </message>
    <message>
        <source>Nuevo ítem</source>
        <translation>New item</translation>
    </message>
</context>
</TS>
