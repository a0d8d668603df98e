<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>Errores:

</source>
        <translation>Errors:

</translation>
    </message>
    <message>
        <source>Solución inexistente</source>
        <translation>No such solution</translation>
    </message>
    <message>
        <source>No se ha podido crear el directorio temporal %1</source>
        <translation>The temporary folder %1 could not be made</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Generando instalación</source>
        <translation>Building the installation</translation>
    </message>
    <message>
        <source>Información básica y recursos</source>
        <translation>Basic information and resources</translation>
    </message>
    <message>
        <source>Solución</source>
        <translation>Solution</translation>
    </message>
    <message>
        <source>Cancelado por el usuario</source>
        <translation>Cancelled by the user</translation>
    </message>
    <message>
        <source>Información base: Verifique la existencia y los permisos de acceso del fichero de configuración de la instalación.</source>
        <translation>Basic information: check that the installation&apos;s configuration file exists and may be read.</translation>
    </message>
    <message>
        <source>Logo: %1 no agregado. Verifique la existencia y los permisos de acceso del fichero.</source>
        <translation>Logo: %1 not added. Check that the file exists and may be read.</translation>
    </message>
    <message>
        <source>Banner: %1 no agregado. Verifique la existencia y los permisos de acceso del fichero.</source>
        <translation>Banner: %1 not added. Check that the file exists and may be read.</translation>
    </message>
    <message>
        <source>Licencia: %1 no agregado. Verifique la existencia y los permisos de acceso del fichero.</source>
        <translation>Licence: %1 not added. Check that the file exists and may be read.</translation>
    </message>
    <message>
        <source>No se ha podido leer la lista de proyectos de %1</source>
        <translation>The list of projects of %1 could not be read</translation>
    </message>
    <message>
        <source>Proyecto: %1 no agregado. Verifique la existencia y los permisos del fichero correspondiente al proyecto y también de sus adjuntos en la carpeta de la solución.</source>
        <translation>Project: %1 not added. Check that its file and its attached files exist in the solution&apos;s folder and may be read.</translation>
    </message>
    <message>
        <source>Ficheros de datos</source>
        <translation>Data files</translation>
    </message>
    <message>
        <source>Fichero de datos: %1 no agregado. Verifique la existencia y los permisos de acceso del fichero correspondiente.</source>
        <translation>Data file: %1 not added. Check that the file exists and may be read.</translation>
    </message>
</context>
<context>
    <name>VCMapEstibador</name>
    <message>
        <source>Enviando %1 al servidor %2</source>
        <translation>Sending %1 to the server %2</translation>
    </message>
    <message>
        <source>No se puede abrir fichero %1</source>
        <translation>The file %1 can&apos;t be opened</translation>
    </message>
    <message>
        <source>Importar solución paso 2</source>
        <translation>Import solution, step 2</translation>
    </message>
    <message>
        <source>Adjuntar fichero a solución</source>
        <translation>Attach file to solution</translation>
    </message>
</context>
</TS>
