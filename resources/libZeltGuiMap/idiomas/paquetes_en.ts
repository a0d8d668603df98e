<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>QFileSystemModel</name>
    <message>
        <source>%1 byte(s)</source>
        <translation>%1 byte(s)</translation>
    </message>
</context>
<context>
    <name>VCInstalacionFinPage</name>
    <message>
        <source>&lt;h1 style=&apos;margin:10px&apos;&gt;Completado el asistente de instalación de %1&lt;/h1&gt; 			  &lt;p style=&apos;margin:10px&apos;&gt;%1 ha sido instalado en su Korlan Haldur. &lt;br&gt;&lt;br&gt;				Presione finalizar para cerrar el asistente.&lt;/p&gt;</source>
        <translation>&lt;h1 style=&apos;margin:10px&apos;&gt;The installation wizard of %1 has finished&lt;/h1&gt;&lt;p style=&apos;margin:10px&apos;&gt;%1 has been installed on your Korlan Haldur.&lt;br&gt;&lt;br&gt;Press Finish to close the wizard.&lt;/p&gt;</translation>
    </message>
</context>
<context>
    <name>VCInstalacionInicioPage</name>
    <message>
        <source>&lt;h1 style=&apos;margin:10px&apos;&gt;Bienvenido al asistente de instalación de %1&lt;/h1&gt; 				&lt;p style=&apos;margin:10px&apos;&gt;Este asistente instalará %1 en su servidor Korlan Haldur.&lt;br&gt;&lt;br&gt; 				Presione siguiente para continuar.&lt;/p&gt;</source>
        <translation>&lt;h1 style=&apos;margin:10px&apos;&gt;Welcome to the installation wizard of %1&lt;/h1&gt;&lt;p style=&apos;margin:10px&apos;&gt;This wizard will install %1 on your Korlan Haldur server.&lt;br&gt;&lt;br&gt;Press Next to continue.&lt;/p&gt;</translation>
    </message>
</context>
<context>
    <name>VCInstalacionInstanciasPage</name>
    <message>
        <source>Elegir lugar de instalación</source>
        <translation>Choose where to install</translation>
    </message>
    <message>
        <source>Elija el directorio para instalar %1</source>
        <translation>Choose the folder to install %1 in</translation>
    </message>
    <message>
        <source>%1 no necesita ningún directorio de datos: ya se puede instalar.</source>
        <translation>%1 needs no data folder: it can be installed now.</translation>
    </message>
    <message>
        <source>Seleccione el directorio de datos para %1.</source>
        <translation>Select the data folder for %1.</translation>
    </message>
    <message>
        <source>&amp;Instalar</source>
        <translation>&amp;Install</translation>
    </message>
</context>
<context>
    <name>VCInstalacionPermisosFinPage</name>
    <message>
        <source>Grupos de usuarios:</source>
        <translation>Groups of users:</translation>
    </message>
    <message>
        <source>&lt;h1 style=&apos;margin:10px&apos;&gt;Completado el asistente de instalación de %1&lt;/h1&gt; 			  &lt;p style=&apos;margin:10px&apos;&gt;%1 ha sido instalado en su Korlan Haldur. &lt;br&gt;&lt;br&gt;			  Marque los grupos de usuarios a los que desea dar permiso para ejecutar la aplicacion.&lt;br&gt;&lt;br&gt;				Presione finalizar para cerrar el asistente.&lt;/p&gt;</source>
        <translation>&lt;h1 style=&apos;margin:10px&apos;&gt;The installation wizard of %1 has finished&lt;/h1&gt;&lt;p style=&apos;margin:10px&apos;&gt;%1 has been installed on your Korlan Haldur.&lt;br&gt;&lt;br&gt;Tick the groups of users who may run the application.&lt;br&gt;&lt;br&gt;Press Finish to close the wizard.&lt;/p&gt;</translation>
    </message>
</context>
<context>
    <name>VCInstalacionRunPage</name>
    <message>
        <source>Instalando</source>
        <translation>Installing</translation>
    </message>
    <message>
        <source>Por favor espere mientras %1 se instala</source>
        <translation>Please wait while %1 is installed</translation>
    </message>
    <message>
        <source>La instalación no se ha completado</source>
        <translation>The installation was not completed</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
</context>
<context>
    <name>VCInstalacionWizard</name>
    <message>
        <source>Instalación de %1</source>
        <translation>Installation of %1</translation>
    </message>
    <message>
        <source>Paso %1</source>
        <translation>Step %1</translation>
    </message>
</context>
<context>
    <name>VCMapBusquedaEditView</name>
    <message>
        <source>Búsquedas</source>
        <translation>Searches</translation>
    </message>
    <message>
        <source>Nuevo componente de búsqueda</source>
        <translation>New search component</translation>
    </message>
    <message>
        <source>Borrar componente de búsqueda</source>
        <translation>Delete search component</translation>
    </message>
</context>
<context>
    <name>VCMapBusquedaModel</name>
    <message>
        <source>Indice</source>
        <translation>Index</translation>
    </message>
    <message>
        <source>Mezcla</source>
        <translation>Combination</translation>
    </message>
    <message>
        <source>Modo</source>
        <translation>Mode</translation>
    </message>
</context>
<context>
    <name>VCMultiFileDirModel</name>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Tamaño comprimido</source>
        <translation>Compressed size</translation>
    </message>
    <message>
        <source>Tamaño real</source>
        <translation>Real size</translation>
    </message>
    <message>
        <source>Modificado</source>
        <translation>Modified</translation>
    </message>
</context>
</TS>
