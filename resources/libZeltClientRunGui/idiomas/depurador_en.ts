<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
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
</TS>
