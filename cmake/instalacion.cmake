# cmake --install installs the libraries with their headers, the package for find_package(Zelt), and the programs.
# The installed folder can be moved.
set(cabeceras_ZeltBasica libZeltBasica comun)
set(cabeceras_ZeltGui libZeltGui comun)
set(cabeceras_GridKit platform/gridkit)
set(cabeceras_ZeltGuiMap libZeltGuiMap)
set(cabeceras_ZeltClientRunGui libZeltClientRunGui)
foreach(biblioteca ZeltBasica ZeltGui GridKit ZeltGuiMap ZeltClientRunGui)
    foreach(carpeta ${cabeceras_${biblioteca}})
        install(DIRECTORY ${carpeta}/ DESTINATION include/zelt/${carpeta} FILES_MATCHING PATTERN *.h PATTERN *.def)
        target_include_directories(${biblioteca} INTERFACE $<INSTALL_INTERFACE:include/zelt/${carpeta}>)
    endforeach()
    list(GET cabeceras_${biblioteca} 0 carpeta)
    install(DIRECTORY ${CMAKE_BINARY_DIR}/formularios/${biblioteca}/ DESTINATION include/zelt/${carpeta})
    target_compile_features(${biblioteca} INTERFACE cxx_std_17)
    set_target_properties(${biblioteca} PROPERTIES INSTALL_RPATH $ORIGIN SOVERSION ${PROJECT_VERSION})     # each version may change the classes
    install(TARGETS ${biblioteca} EXPORT Zelt LIBRARY DESTINATION lib)
endforeach()

set(programas haldur pellow drafton taller)
set_target_properties(${programas} PROPERTIES INSTALL_RPATH $ORIGIN/../lib)
install(TARGETS ${programas} RUNTIME DESTINATION bin)
add_custom_target(programas DEPENDS ${programas})      # all that an installation needs

install(EXPORT Zelt NAMESPACE Zelt:: FILE ZeltTargets.cmake DESTINATION lib/cmake/Zelt)
include(CMakePackageConfigHelpers)
write_basic_package_version_file(${CMAKE_BINARY_DIR}/ZeltConfigVersion.cmake COMPATIBILITY SameMinorVersion)
install(FILES cmake/ZeltConfig.cmake ${CMAKE_BINARY_DIR}/ZeltConfigVersion.cmake DESTINATION lib/cmake/Zelt)
